/*
 * Keeps a record of each device in memory and an event stream to its open pages, and passes posted
 * messages on to them. A message is written to the open pages of its receivers; if there are none,
 * it joins a shared waiting list, from which the next matching page takes it on connecting. The
 * records and the list live in the closure of deviceRoutes, so a restart of the server loses both.
 */
import type { ServerResponse } from 'node:http';
import type { FastifyInstance } from 'fastify';
import type { Backend } from '../backend';
import { isOwnPage } from '../ownVisitors';
import { Refusal } from '../refusal';

const KINDS = ['push', 'tap', 'link', 'install'] as const;

type Message = { kind: (typeof KINDS)[number]; data: unknown };
type Device = { id: string; seenAt: number; notifications: { id: string }[]; pages: Set<ServerResponse> };
type Ask = {
  Params: { id: string };
  Body: { device?: string; kind?: Message['kind']; data?: unknown; notifications?: Device['notifications'] };
};

const API = '/console/api/devices';
/** The keep-alive interval, short enough that no proxy closes the connection as idle. */
const SIGN_OF_LIFE_MS = 25_000;

/**
 * JSON.stringify escapes line breaks, so the data stays on one line, and the blank line after it
 * ends the event.
 */
const write = (page: ServerResponse, name: string, data: unknown) =>
  page.write(`event: ${name}\ndata: ${JSON.stringify(data)}\n\n`);

/**
 * Simulates what reaches a phone from outside: pushes, tapped notifications, links and install attribution. A message
 * goes to the open app pages; without any, the next page to open gets it as its launch message.
 */
export const deviceRoutes = (server: FastifyInstance, backend: Backend) => {
  const devices = new Map<string, Device>();
  let waiting: (Message & { device?: string })[] = [];

  const deviceOf = (id: string) => {
    const device = devices.get(id) ?? { id, seenAt: 0, notifications: [], pages: new Set() };
    device.seenAt = backend.now();
    devices.set(id, device);
    return device;
  };

  server.get(API, async () =>
    [...devices.values()]
      .toSorted((a, b) => b.seenAt - a.seenAt)
      .map(({ id, seenAt, notifications, pages }) => ({ id, seenAt, notifications, isOpen: pages.size > 0 })),
  );

  server.get<Ask>(`${API}/:id/messages`, (request, reply) => {
    if (!isOwnPage(request)) throw new Refusal('Only the app is told what reaches its phone.', 403);
    const device = deviceOf(request.params.id);
    // From here on Fastify leaves the response alone, so a refusal has to be thrown before this
    // line.
    reply.hijack();
    const page = reply.raw;
    page.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
    // A message without a device falls back to this one's id and so fits whichever page opens
    // first.
    const isMine = (message: { device?: string }) => (message.device ?? device.id) === device.id;
    write(page, 'start', waiting.filter(isMine));
    // Must use the same test as the line above, or messages would be lost or delivered twice.
    waiting = waiting.filter((message) => !isMine(message));

    device.pages.add(page);
    const life = setInterval(() => page.write(':\n\n'), SIGN_OF_LIFE_MS);
    request.raw.on('close', () => {
      clearInterval(life);
      device.pages.delete(page);
    });
  });

  server.put<Ask>(`${API}/:id/notifications`, async ({ params, body }) => {
    deviceOf(params.id).notifications = body.notifications ?? [];
    return { success: true };
  });

  // The null default keeps the data key in the JSON, where undefined would be dropped.
  server.post<Ask>(`${API}/messages`, async ({ body: { device, kind, data = null } }) => {
    if (!kind || !KINDS.includes(kind)) throw new Refusal(`"kind" must be one of ${KINDS.join(', ')}.`, 400);
    const receivers = device === undefined ? [...devices.values()] : [deviceOf(device)];
    const pages = receivers.flatMap((receiver) => Array.from(receiver.pages));
    for (const page of pages) write(page, 'message', { kind, data });
    if (pages.length === 0) waiting.push({ device, kind, data });
    return { delivered: pages.length };
  });
};
