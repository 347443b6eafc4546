/*
 * Checks message delivery over a real connection, because the open app listens to a stream that
 * does not end by itself. Sending goes through inject, while each page holds an HTTP response open
 * and gathers what arrives in `heard`. The checks therefore poll until the text has come.
 */
import http from 'node:http';
import { makeServer } from './server';

type Server = Awaited<ReturnType<typeof makeServer>>;

const API = '/console/api/devices';
const send = async (server: Server, payload: object) =>
  (await server.inject({ method: 'POST', url: `${API}/messages`, payload })).json<object>();

/** Subscribes to a device's messages as an open app page does, and collects them. */
const openPage = async (address: string, device: string) => {
  const heard: string[] = [];
  const page = await new Promise<http.IncomingMessage>((resolve) => {
    // The promise resolves with the response once its headers are in, while the body goes on
    // streaming.
    http.get(`${address}${API}/${device}/messages`, { headers: { referer: `${address}/` } }, resolve);
  });
  // Takes what follows "data: " on each line, so one chunk may yield several messages.
  page.on('data', (text) => heard.push(...String(text).match(/(?<=data: ).*/g)!));
  return { heard, close: () => page.destroy() };
};
/**
 * Retries a failing check every 10 ms, about a second in all, and then throws its last error.
 */
const eventually = async (check: () => void, tries = 100): Promise<void> => {
  try {
    check();
  } catch (error) {
    if (tries === 0) throw error;
    await new Promise((resolve) => {
      setTimeout(resolve, 10);
    });
    await eventually(check, tries - 1);
  }
};

test('a message reaches the open app, or starts the next one', async () => {
  const server = await makeServer();
  const address = await server.listen({ host: '127.0.0.1', port: 0 });
  const push = { kind: 'push', data: { deeplink: 'promo/casino/SPRING25' } };

  await expect(send(server, push)).resolves.toEqual({ delivered: 0 });
  const page = await openPage(address, 'a');
  // The message that waited comes inside an array; one sent to an open page comes as a bare
  // object.
  await eventually(() => expect(page.heard).toEqual([JSON.stringify([push])]));
  await expect(send(server, push)).resolves.toEqual({ delivered: 1 });
  await eventually(() => expect(page.heard.at(-1)).toBe(JSON.stringify(push)));

  // A notification is opened on the phone that has it.
  await send(server, { device: 'b', kind: 'tap', data: { id: '198' } });
  const other = await openPage(address, 'b');
  await eventually(() => expect(other.heard[0]).toContain('198'));
  // Still the array and the bare push: the tap for device b did not reach page a.
  expect(page.heard).toHaveLength(2);

  page.close();
  other.close();
  await server.close();
});
