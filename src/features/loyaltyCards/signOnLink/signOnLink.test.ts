/*
 * Drives the linking against a test screen with prepared answers, and checks what the player and
 * the store are left with. A successful link is tried with the same and with another player id,
 * then a refused code is offered repeatedly and a confirmation is refused.
 */
import { openTestScreen } from '#/app/navigation/testScreen';
import { Endpoints } from '#/shared/endpoints';
import { Routes } from '#/shared/routes';
import { setCasinoIdStatus, setPlayerId } from '#/state/playerInfo';
import { beginLinking, confirmLink } from './signOnLink';

test.each([
  ['the same player', true, 'Your account is now linked!'],
  ['another player', false, 'You now play with your club account'],
])('a link that is answered with %s says so', async (_who, isSame, title) => {
  const app = await openTestScreen(() => undefined, Routes.LinkLoyaltyCard);
  const { playerId, restartToken } = await app.signIn();
  app.store.dispatch(setPlayerId(playerId));
  app.store.dispatch(setCasinoIdStatus('Guest'));
  // Both rows bring a complete new session, so the player id alone decides which toast appears.
  const body = { 0: { success: true, playerId: isSame ? playerId : '8', sessionId: 's', restartToken: 'r' } };
  await app.answer(Endpoints.SSO_INIT_LINK_LOYALTY_CARD, { status: 200, body });
  // The title doubles as the code, which gives each row a code of its own: a repeated one would
  // not be sent.
  await beginLinking(title);
  expect(app.store.getState().notifications.toasts).toMatchObject([{ title }]);
  // The way back for a guest who now plays with another account.
  const saved = isSame ? [] : [{ loginMethod: 'guest', playerId, userRestartToken: restartToken }];
  expect(app.store.getState().token.formerGuests).toMatchObject(saved);
  await app.close();
});

test('a refused code is no link, and is sent once however often the screen is drawn', async () => {
  const app = await openTestScreen(() => undefined, Routes.LinkLoyaltyCard);
  const { sessionId } = await app.signIn();
  // The second "old" equals the remembered code, and undefined falls back on the remembered step,
  // so one request serves all three calls.
  for (const code of ['old', 'old', undefined]) expect((await beginLinking(code))?.problem).toMatch(/no longer valid/);
  expect(await app.sent(Endpoints.SSO_INIT_LINK_LOYALTY_CARD)).toHaveLength(1);
  expect(await confirmLink({ email: 'a@b.cd', casinoId: '1', ssoAccessToken: '', ssoRefreshToken: '' })).toMatch(
    /no longer valid/,
  );
  // Neither refusal may touch the session that was there before.
  expect(app.store.getState().token.token).toBe(sessionId);
  await app.close();
});
