// Fails if the generated native projects request permissions that the app does not use: store reviews question them.
import { readdirSync, readFileSync } from 'node:fs';

const ANDROID_PERMISSIONS = [
  'android.permission.INTERNET',
  'android.permission.MODIFY_AUDIO_SETTINGS',
  'android.permission.SCHEDULE_EXACT_ALARM',
  'android.permission.VIBRATE',
  'com.android.vending.BILLING',
  'com.google.android.gms.permission.AD_ID',
];
const IOS_QUESTIONS = ['NSUserTrackingUsageDescription'];

const matches = (text, pattern) => [...text.matchAll(pattern)].map(([, found]) => found);

const manifest = readFileSync('android/app/src/main/AndroidManifest.xml', 'utf8');
const project = readdirSync('ios').find((name) => name.endsWith('.xcodeproj'));
const plist = readFileSync(`ios/${project.replace('.xcodeproj', '')}/Info.plist`, 'utf8');

const permissions = matches(manifest, /<uses-permission (?![^>]*tools:node="remove")[^>]*?android:name="([^"]+)"/g);
const questions = matches(plist, /<key>(\w+UsageDescription)<\/key>/g);
const [modes = ''] = matches(plist, /<key>UIBackgroundModes<\/key>\s*<array>(.*?)<\/array>/gs);

const differences = (system, found, wanted) => [
  ...found
    .filter((name) => !wanted.includes(name))
    .map((name) => `${system} asks for ${name}, which the app does not use.`),
  ...wanted.filter((name) => !found.includes(name)).map((name) => `${system} lacks ${name}.`),
];

const faults = [
  ...differences('Android', permissions, ANDROID_PERMISSIONS),
  ...differences('Android', matches(manifest, /android:foregroundServiceType="(\w+)"/g), []),
  ...differences('Android', matches(manifest, /android:appCategory="(\w+)"/g), ['game']),
  ...differences('iOS', questions, IOS_QUESTIONS),
  ...differences('iOS in the background', matches(modes, /<string>(.*?)<\/string>/g), []),
];
for (const fault of faults) console.error(fault);
process.exitCode = faults.length ? 1 : 0;
