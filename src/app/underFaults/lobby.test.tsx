import { act } from '@testing-library/react';
import { AppInterface } from '../../features/start/public';
import { openTestLobby, type TestLobby } from './openTestLobby';

jest.mock('../../platform/sound/speaker', () => ({
  speaker: { context: () => undefined, whenAwake() {}, hasTimeForLongSounds: async () => {} },
}));
jest.mock('../useFetchAhead', () => ({ useFetchAhead() {} }));
jest.spyOn(console, 'warn').mockReturnValue();
jest.setTimeout(60_000);

let app: TestLobby;
beforeEach(async () => {
  app = await openTestLobby({ player: { inbox: [{ message_id: 1, title: 'First' }] } });
});
afterEach(() => app.close());

test('shows mail in the inbox as soon as it is announced', async () => {
  await app.until(() => app.button('Mail, 1'));
  const inbox = ['First', 'Second'].map((title, at) => ({ message_id: at + 1, title }));
  await app.operate('PATCH', `players/${app.playerId}`, { inbox });
  await act(() => AppInterface.updateAppEvents());
  await app.press(() => app.button('Mail, 2'));
  await app.until(() => app.find('[role=listitem][aria-label=Second]'));
  expect(app.button('Mail, 2')).toBeTruthy();
});
