/*
 * Checks how `ModalHost` mounts, closes and reports popups, with a mocked `games` chunk in place
 * of the real screens. Popups are opened and closed through the `m` query parameter. `Popup`
 * writes its mounting and closing to `life`, which the tests compare as an ordered list, while
 * `Broken` throws when drawn.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { chunks } from '#/app/chunks';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { openTestClient, type TestClient } from '#/services/http/testClient';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { useWhenClosed } from '#/services/navigation/useWhenClosed';
import { textsApi } from '#/services/texts/textsApi';
import { Routes } from '#/shared/routes';
import { clearToken } from '#/state/session';
import { ModalHost } from './ModalHost';

let client: TestClient;
let closeLobby: () => void;
/**
 * Shared by all tests in the file, so it is emptied before each one.
 */
const life: string[] = [];

const Popup = () => {
  useEffect(() => void life.push('mounted'), []);
  useWhenClosed(Routes.News, () => life.push('closed'));
  return <p>It works</p>;
};
const Broken = () => {
  throw new Error('Cannot be drawn.');
};
/**
 * The registry's loader picks a popup from the chunk by name, so these two entries are enough.
 */
const fetchCode = jest.spyOn(chunks, 'games').mockResolvedValue({ News: Popup, VipAccessFlow: Broken } as never);

const open = (m: string | undefined) => act(async () => queryParamProxy.setQueryParams({ m }));
/**
 * The token goes before the popup does, so the popup closes when nobody is signed in any more.
 */
const signOut = async () => {
  act(() => void client.store.dispatch(clearToken()));
  await open(undefined);
};

beforeEach(async () => {
  life.length = 0;
  client = await openTestClient(textsApi);
  await client.signIn();
  await open(undefined);
  closeLobby = render(
    <Provider store={client.store}>
      <NotificationProvider>
        <ModalHost />
      </NotificationProvider>
    </Provider>,
  ).unmount;
});
afterEach(() => client.close());

// The rejection is set for one call only, so opening News afterwards gets the mocked chunk again.
test.each([
  ['cannot be fetched', Routes.News, () => fetchCode.mockRejectedValueOnce(new Error('No line.')), 'No line.'],
  ['throws', Routes.VipAccessFlow, () => jest.spyOn(console, 'error').mockImplementation(), 'Cannot be drawn.'],
])(
  'a popup that %s is reported and closed with a notice, and the next one works',
  async (_what, name, prepare, words) => {
    prepare();
    await open(name);
    await screen.findByRole('alertdialog');
    expect(queryParamProxy.findParam('m')).toBeUndefined();
    expect(client.errors()).toEqual([{ error: expect.stringContaining(words) }]);
    await open(Routes.News);
    await screen.findByText('It works');
  },
);

test('a popup that is opened again while it slides out is mounted anew', async () => {
  // The second News changes nothing, as it is already open. `undefined` then closes it and the
  // last News mounts a new one, so four steps leave three entries.
  for (const name of [Routes.News, Routes.News, undefined, Routes.News]) await open(name);
  await waitFor(() => expect(life).toEqual(['mounted', 'closed', 'mounted']));
});

// In both cases `life` must lack 'closed', although the popup is gone at the end.
test.each([
  ['goes down with the lobby', async () => {}],
  ['is closed by a sign-out', signOut],
])('a popup that %s runs no closing steps', async (_what, happen) => {
  await open(Routes.News);
  await happen();
  closeLobby();
  expect(life).toEqual(['mounted']);
});
