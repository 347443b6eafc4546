import type { APIRequestContext, Page } from '@playwright/test';
import { expect, test as base } from './player';

type Asked = { id: number; method: string; path: string; status: number; headers: Record<string, string> };
type Login = { playerId: string; sessionId: string; restartToken: string };

/** What lies on the device after a guest has played: the app's records, each with its entries as texts. */
const leaveOnDevice = ({ playerId, sessionId, restartToken }: Login) => {
  if (localStorage.getItem('persist:root')) return;
  const keep = (name: string, entries: object) =>
    localStorage.setItem(
      name,
      JSON.stringify(Object.fromEntries(Object.entries(entries).map(([key, value]) => [key, JSON.stringify(value)]))),
    );
  keep('persist:root', { attPermission: { isAttPermissionRequested: true, isAttPermissionGranted: true } });
  keep('secret:persist:root', {
    token: { token: sessionId, lastLoginInfo: { loginMethod: 'guest' } },
    restart: { token: restartToken },
  });
  keep('persist:playerInfo', { playerId });
};

const keptTokens = () => {
  const { token, restart } = JSON.parse(localStorage.getItem('secret:persist:root') ?? '{}') as Record<string, string>;
  return [token, restart].map((entry) => (JSON.parse(entry ?? '{}') as { token?: string }).token);
};

const makeGuest = async (page: Page, request: APIRequestContext) => {
  const operate = async (call: string, data?: object, method = 'POST') => {
    const reply = await request.fetch(`/console/api/${call}`, { method, data });
    expect(reply.ok()).toBe(true);
    return (await reply.json()) as unknown;
  };
  const login = (await (await request.post('/v2/guestlogin/')).json()) as Login;
  await page.addInitScript(leaveOnDevice, login);
  return {
    ...login,
    /** What an operator does: a call of the console. */
    operate,
    /** What the app has asked so far, oldest first. */
    asked: async () => ((await operate('requests', undefined, 'GET')) as Asked[]).slice(1),
    /** Tells the app that offers have changed, so that it asks for them. */
    push: () => operate('devices/messages', { kind: 'push', data: {} }),
    tokens: () => page.evaluate(keptTokens),
  };
};

/** A guest with a session from an earlier run of the app. No journey may tell analytics what opens an account. */
export const test = base.extend<{ guest: Awaited<ReturnType<typeof makeGuest>> }>({
  guest: async ({ page, request }, use) => {
    const guest = await makeGuest(page, request);
    await use(guest);
    const told = JSON.stringify(await guest.operate('events', undefined, 'GET'));
    for (const secret of [guest.sessionId, guest.restartToken, ...(await guest.tokens())])
      if (secret) expect(told).not.toContain(secret);
  },
});
export { expect };
