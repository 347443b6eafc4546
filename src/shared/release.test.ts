/** @jest-environment node */
import { buildTexts } from '../../config/edition';
import { missingForRelease } from '../../config/release';

test('a release names what is missing or a placeholder, and nothing that is real', () => {
  const texts = { ...buildTexts(), API_ROOT: 'https://api.casino.test', FACEBOOK_APP_ID: '100200300' };
  const missing = missingForRelease(texts);
  const some = ['CDN_ROOT', 'GOOGLE_CLIENT_ID', 'DEV_KEY', 'APP_ID', 'LINKS_HOST', expect.stringContaining('.plist')];
  expect(missing).toEqual(expect.arrayContaining(some));
  expect(missing.filter((key) => key === 'API_ROOT' || key === 'FACEBOOK_APP_ID')).toEqual([]);
  expect(missingForRelease({ ...texts, GOOGLE_LOGIN: 'false' })).not.toContain('GOOGLE_CLIENT_ID');
});

test('a release that replaces an older Android app needs the module that reads its accounts', () => {
  const module = expect.stringContaining('older-preferences');
  expect(missingForRelease(buildTexts())).not.toContainEqual(module);
  expect(missingForRelease({ ...buildTexts(), SHARED_PREFERENCES_KEY: 'OlderApp' })).toContainEqual(module);
});
