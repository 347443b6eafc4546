/*
 * Checks the event queue against a fake `fetch` that fails until `connect` lets it note what
 * arrives. Both tests share one queue, which each leaves empty.
 */
import { sendInOrder } from './sendInOrder';

const reach = jest.fn<Promise<Response>, [string, RequestInit]>();
globalThis.fetch = reach as unknown as typeof fetch;

const send = (body: string) => sendInOrder({ address: 'https://dive.test', headers: {}, body });
const arrived: unknown[] = [];
const connect = () =>
  reach.mockImplementation(async (_address, { body }) => {
    arrived.push(body);
    return {} as Response;
  });

test('what was recorded without a connection arrives with the next event, once and in order', async () => {
  reach.mockRejectedValue(new TypeError('Network request failed'));
  await send('lost');
  // The first call tries `lost` again, as the oldest, and fails; the second finds a sending under
  // way and only joins the queue.
  await Promise.all([send('still away'), send('and still')]);
  connect();
  await Promise.all([send('back'), send('again')]);
  expect(arrived).toEqual(['lost', 'still away', 'and still', 'back', 'again']);
});

test('a long time without a connection keeps how it began', async () => {
  arrived.length = 0;
  reach.mockRejectedValue(new TypeError('Network request failed'));
  for (let count = 1; count <= 600; count += 1) await send(`event ${count}`);
  connect();
  // Events 501 to 600 found the queue full and were dropped. So is `back`, but its call still
  // sends the 500 that wait.
  await send('back');
  expect([arrived.length, arrived[0]]).toEqual([500, 'event 1']);
  await send('later');
  expect(arrived.at(-1)).toBe('later');
});
