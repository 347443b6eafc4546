import type { APIRequestContext, Page } from '@playwright/test';
import { expect, test as base } from './player';

type Asked = { id: number; method: string; path: string; status: number; headers: Record<string, string> };
type Login = { playerId: string; sessionId: string; restartToken: string };

/** Seeds the persisted store of a guest who has played before. Each entry is a JSON string of its own. */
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
    /** Calls the console API. */
    operate,
    /** The app's requests so far, oldest first. */
    asked: async () => ((await operate('requests', undefined, 'GET')) as Asked[]).slice(1),
    /** Sends a push that makes the app refetch its offers. */
    push: () => operate('devices/messages', { kind: 'push', data: {} }),
    tokens: () => page.evaluate(keptTokens),
  };
};

/** A guest with a session from an earlier run. After each test, checks that no token was sent to analytics. */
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
