/** @jest-environment node */
import { execFileSync } from 'node:child_process';
import { copyFileSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { buildConfig } from '../../config/edition';
import { missingForRelease } from '../../config/release';

// Two settings get real-looking values over whatever `buildConfig()` yields, so the check must
// name the others and leave these two out.
test('a release names what is missing or a placeholder, and nothing that is real', () => {
  const settings = { ...buildConfig(), API_ROOT: 'https://api.casino.test', FACEBOOK_APP_ID: '100200300' };
  const missing = missingForRelease(settings);
  const some = ['CDN_ROOT', 'GOOGLE_CLIENT_ID', 'DEV_KEY', 'APP_ID', 'LINKS_HOST', expect.stringContaining('.plist')];
  // `arrayContaining` tolerates further entries, so the next line has to rule out the two real
  // settings separately.
  expect(missing).toEqual(expect.arrayContaining(some));
  expect(missing.filter((key) => key === 'API_ROOT' || key === 'FACEBOOK_APP_ID')).toEqual([]);
  // The client id is required only while Google login is on. The switch is the text 'false', not a
  // boolean.
  expect(missingForRelease({ ...settings, GOOGLE_LOGIN: 'false' })).not.toContain('GOOGLE_CLIENT_ID');
});

test('a release that replaces an older Android app needs the module that reads its accounts', () => {
  // Matches any entry containing this text, which is why the assertions use `toContainEqual`:
  // `toContain` would compare by identity.
  const module = expect.stringContaining('older-preferences');
  expect(missingForRelease(buildConfig())).not.toContainEqual(module);
  expect(missingForRelease({ ...buildConfig(), SHARED_PREFERENCES_KEY: 'OlderApp' })).toContainEqual(module);
});

test("a release takes nothing from this machine's settings, a test build does", () => {
  // `require("./edition")` under `node -e` resolves from the working directory, so the child
  // process loads this copy and not the repository's file.
  const folder = mkdtempSync(path.join(tmpdir(), 'config-'));
  copyFileSync('config/edition.js', path.join(folder, 'edition.js'));
  // Single quotes leave `${LOCAL_BACKEND}` unexpanded in the file, for the configuration code to
  // resolve.
  writeFileSync(path.join(folder, 'common.env'), 'API_ROOT=${LOCAL_BACKEND}\nLOCAL_BACKEND=http://127.0.0.1:4000\n');
  writeFileSync(path.join(folder, 'kez.env'), 'API_ROOT=https://casino.test\n');
  // Rewrites `local.env` and starts a new Node process for each case, so no cached module or
  // setting carries over.
  const serverOf = (local: string, env: object = {}) => {
    writeFileSync(path.join(folder, 'local.env'), local);
    const print =
      'const { API_ROOT, ENVIRONMENT } = require("./edition").buildConfig(); console.log(API_ROOT, ENVIRONMENT)';
    // Blanks out values inherited from the shell. `env` is spread last, so a case can still set
    // them.
    const options = {
      cwd: folder,
      env: { ...process.env, ENVIRONMENT: '', API_ROOT: '', EDITION: 'kez', ...env },
      encoding: 'utf8',
    } as const;
    return execFileSync(process.execPath, ['-e', print], options).trim();
  };
  const local = 'API_ROOT=https://tests.test\nLOCAL_BACKEND=http://192.168.1.20:4000';
  try {
    expect(serverOf(local, { ENVIRONMENT: 'DEV' })).toBe('https://tests.test DEV');
    expect(serverOf(local, { ENVIRONMENT: 'PROD' })).toBe('https://casino.test PROD');
    // `local.env` may itself choose PROD, yet its `API_ROOT` is then ignored in favour of the one
    // in `kez.env`.
    expect(serverOf(`${local}\nENVIRONMENT=PROD`)).toBe('https://casino.test PROD');
    // An `API_ROOT` from the process environment is ignored in PROD as well.
    expect(serverOf('', { ENVIRONMENT: 'PROD', API_ROOT: 'https://tests.test' })).toBe('https://casino.test PROD');
  } finally {
    rmSync(folder, { recursive: true });
  }
});
