import { cleanup, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { format } from 'node:util';
import { runInThisContext } from 'node:vm';
import { createElement } from 'react';
import { AppRegistry, Dimensions } from 'react-native';
import { becomePhoneEngine } from './phoneEngine';
import './system';
import { undrawable } from './undrawable';

type Element = ReturnType<typeof screen.getByTestId>;

const PHONE = { width: 844, height: 390, scale: 3, fontScale: 1 };
/** The address of the back-end in the build configuration. */
const BUILT_IN_HOME = 'http://127.0.0.1:4000';
/** Node's `fetch`. The global one is Expo's, backed by a native stub. */
const nodeFetch = runInThisContext('fetch') as typeof fetch;

configure({ asyncUtilTimeout: 60_000 });

// The app's timers would keep Jest alive. Not `jest.spyOn`: the testing library would take them for fake timers.
const timers: ReturnType<typeof setTimeout>[] = [];
for (const name of ['setTimeout', 'setInterval'] as const) {
  const set = globalThis[name] as (...all: unknown[]) => ReturnType<typeof setTimeout>;
  Object.assign(globalThis, { [name]: (...all: unknown[]) => timers[timers.push(set(...all)) - 1] });
}

let server: ChildProcess | undefined;
const dataFolder = mkdtempSync(path.join(tmpdir(), 'phone-'));

afterAll(async () => {
  cleanup();
  timers.forEach(clearTimeout);
  Object.assign(globalThis, { setTimeout: () => 0, setInterval: () => 0 });
  if (server?.kill()) await once(server, 'exit');
  rmSync(dataFolder, { recursive: true, force: true });
});

const startBackEnd = async () => {
  server = spawn(process.execPath, ['--import', 'tsx', 'backend/main.ts'], {
    env: { ...process.env, PORT: '0', DATA_DIR: dataFolder, TEST_USERS: 'yes' },
  });
  return /http\S+/.exec(String(await once(server.stdout!, 'data')))![0];
};

/** Compares a count: a failing check of the element itself prints its whole tree at each try, which stalls the app. */
export const whenGone = (testId: string) => waitFor(() => expect(screen.queryAllByTestId(testId).length).toBe(0));

/** Presses a control, after making sure that a phone could draw the screen it is on. */
export const press = async (found: Element | Promise<Element>) => {
  const control = await found;
  expect(undrawable()).toEqual([]);
  fireEvent.press(control);
};

/**
 * Starts the real app as on a fresh install, against its own back-end with these settings. Call it once per test file,
 * before anything in `src/` is imported: the store and all sizes are created when their modules load.
 */
export const openApp = async (settings: object = {}, size = PHONE) => {
  const home = await startBackEnd();
  /** Calls the back-end's console API. */
  const operate = async <Reply = unknown>(method: string, call: string, body?: object) => {
    const request = {
      method,
      ...(body && { headers: { 'content-type': 'application/json' }, body: JSON.stringify(body) }),
    };
    const reply = await nodeFetch(`${home}/console/api/${call}`, request);
    if (!reply.ok) throw new Error(await reply.text());
    return JSON.parse(await reply.text()) as Reply;
  };
  await operate('PUT', 'settings', { ownCommands: false, news: [], ...settings });

  let openRequests = 0;
  globalThis.fetch = (address, request) => {
    openRequests += 1;
    return nodeFetch((address as string).replace(BUILT_IN_HOME, home), request).finally(() => (openRequests -= 1));
  };
  Dimensions.set({ window: size, screen: size });
  const errors = jest.spyOn(console, 'error').mockImplementation(() => {});
  const register = jest.spyOn(AppRegistry, 'registerComponent');

  becomePhoneEngine();
  require('../../index');
  // The last call, because Expo registers a component of its own first.
  render(createElement(register.mock.lastCall![1]()));

  return {
    home,
    operate,
    isIdle: () => openRequests === 0,
    /** Errors logged by React and React Native, including those of a component that threw. */
    complaints: () =>
      errors.mock.calls.map((words) => format(...words)).filter((text) => !text.includes('not wrapped in act')),
  };
};

/** Signs in as a new guest and waits for the lobby. */
export const signIn = async (app: Awaited<ReturnType<typeof openApp>>) => {
  for (const id of ['login-guest-button', 'terms-modal-checkbox', 'terms-modal-button'])
    await press(screen.findByTestId(id));
  await screen.findByLabelText('Pearl Hollow');
  const [player] = await app.operate<{ id: string }[]>('GET', 'players');
  return { ...app, playerId: player!.id };
};

/** Runs `openApp` and `signIn`. */
export const enterAsGuest = async (...options: Parameters<typeof openApp>) => signIn(await openApp(...options));
