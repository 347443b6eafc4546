import { openTestScreen } from '../../../app/navigation/testScreen';
import { Endpoints } from '../../../shared/endpoints';
import { Routes } from '../../../shared/routes';
import { beginLinking, confirmLink } from './signOnLink';

test('a refused code is no link, and is sent once however often the screen is drawn', async () => {
  const app = await openTestScreen(() => undefined, Routes.LinkLoyaltyCard);
  const { sessionId } = await app.signIn();
  for (const code of ['old', 'old', undefined]) expect((await beginLinking(code))?.problem).toMatch(/no longer valid/);
  expect(await app.sent(Endpoints.SSO_INIT_LINK_LOYALTY_CARD)).toHaveLength(1);
  expect(await confirmLink({ email: 'a@b.cd', casinoId: '1', ssoAccessToken: '', ssoRefreshToken: '' })).toMatch(
    /no longer valid/,
  );
  expect(app.store.getState().token.token).toBe(sessionId);
  await app.close();
});
