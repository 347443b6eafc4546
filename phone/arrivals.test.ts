import { act, screen, waitFor, within } from '@testing-library/react-native';
import { links, notifications, store } from './support/kits';
import { enterAsGuest, press } from './support/openApp';
import { setAppState } from './support/system';

const HOUR_MS = 3_600_000;

test('a push, a payment and a link reach a phone, and a reminder leaves it', async () => {
  const app = await enterAsGuest({
    flags: { fe_missyou_notification: { enabled: true, title: 'Come back!', body: 'Spin!', inactivityHours: 7 } },
    promoCodes: { SPRING25: { percent: 25, message: 'A quarter more' } },
    bonusLinks: { 7: { hash: 'ab12', currency: 'coins', amount: 700 } },
  });

  act(() => notifications.push({ deeplink: 'promo/casino/SPRING25' }));
  await screen.findByText('A quarter more');
  await press(screen.getByLabelText('BUY NOW'));

  // The player pays, leaves before the app hears of it, and returns by a link.
  await press(within(await screen.findByTestId('coin-row-coins_1')).getByRole('button'));
  await waitFor(() => expect(store.requests).toMatchObject([{ sku: 'coins_1' }]));
  await setAppState('background');
  const { token } = await app.operate<{ token: string }>('POST', 'store/phone/buy', { sku: 'coins_1' });
  // The payment and the link both arrive in the background, so the app has to handle them together
  // on its return.
  store.pay(token);
  links.open({ blink_id: '7', blink_hash: 'ab12' });
  await setAppState('active');
  await waitFor(() => expect(store.unfinished()).toEqual([]));
  // The starting 100,000, 625,000 for the purchase and 700 from the link make 725,700; crediting
  // either twice would fail.
  await waitFor(async () =>
    expect(await app.operate('GET', `players/${app.playerId}`)).toMatchObject({ coins: 100_000 + 625_000 + 700 }),
  );

  const [reminder] = notifications.scheduled.values();
  expect(reminder?.title).toBe('Come back!');
  // One decimal allows 0.05 hours, or three minutes, of difference.
  expect((reminder!.date.getTime() - Date.now()) / HOUR_MS).toBeCloseTo(7, 1);
  expect(app.complaints()).toEqual([]);
});
