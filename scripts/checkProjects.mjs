// Generates the native projects and fails if they lack what the app needs or ask for what it does not use: store
// reviews question that.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { generateProjects } from './steps/generateProjects.mjs';

/**
 * The exact set, compared in both directions: a permission that is listed but not found is a fault
 * too. A library that brings a new one fails the check until it is listed here or removed in the
 * app's manifest.
 */
const ANDROID_PERMISSIONS = [
  'android.permission.ACCESS_NETWORK_STATE',
  'android.permission.INTERNET',
  'android.permission.MODIFY_AUDIO_SETTINGS',
  'android.permission.POST_NOTIFICATIONS',
  'android.permission.RECEIVE_BOOT_COMPLETED',
  'android.permission.SCHEDULE_EXACT_ALARM',
  'android.permission.VIBRATE',
  'com.android.vending.BILLING',
  'com.google.android.gms.permission.AD_ID',
];
/**
 * Keys of `Info.plist` with the texts that iOS shows when it asks for access. They are compared in
 * both directions as well, so even those that are never asked must be present.
 */
const IOS_QUESTIONS = [
  'NSMicrophoneUsageDescription', // never asked
  'NSPhotoLibraryAddUsageDescription', // when a player saves a picture in a game
  'NSPhotoLibraryUsageDescription', // never asked
  'NSUserTrackingUsageDescription',
];

/**
 * The path is the same inside the app's folder and inside a library's `android` folder, so it
 * serves for both.
 */
const MANIFEST = 'src/main/AndroidManifest.xml';

const projects = await generateProjects();
const android = path.join(projects, 'android/app');
/**
 * The Xcode project shares its name with the folder that holds `Info.plist`: `Game.xcodeproj`
 * leads to `ios/Game`.
 */
const iosName = readdirSync(path.join(projects, 'ios')).find((name) => name.endsWith('.xcodeproj'));
const ios = path.join(projects, 'ios', path.parse(iosName).name);

/**
 * A file that does not exist reads as empty text. A package without a manifest therefore adds no
 * permissions, and a generated file that is absent fails its patterns below instead of stopping
 * the script.
 */
const read = (...place) => {
  const file = path.join(...place);
  return existsSync(file) ? readFileSync(file, 'utf8') : '';
};
/**
 * Returns the first capture group of each match. A pattern passed here needs the `g` flag, without
 * which `matchAll` throws, and a group around the wanted part.
 */
const matches = (text, pattern) => [...text.matchAll(pattern)].map(([, found]) => found);

const manifest = read(android, MANIFEST);
const plist = read(ios, 'Info.plist');
/**
 * The inner text of the array, or empty text if the key is absent, which then yields no modes. The
 * `s` flag lets the dot cross line breaks, and the lazy `.*?` stops at the first closing tag.
 */
const [modes = ''] = matches(plist, /<key>UIBackgroundModes<\/key>\s*<array>(.*?)<\/array>/gs);

/** The libraries' manifests, which the build merges into the app's. Those inside compiled libraries are not seen. */
const libraries = ['.', ...readdirSync('node_modules').filter((name) => name.startsWith('@'))]
  .map((scope) => path.join('node_modules', scope))
  .flatMap((folder) => readdirSync(folder).map((name) => read(folder, name, 'android', MANIFEST)));

/**
 * The negative lookahead searches the whole tag, so the order of its attributes does not matter.
 * An entry marked for removal is an instruction to the manifest merger, not a request. The `\s`
 * keeps out longer tag names such as `uses-permission-sdk-23`.
 */
const permissionsIn = (text) =>
  matches(text, /<uses-permission\s(?![^>]*tools:node="remove")[^>]*?android:name="([^"]+)"/g);
/**
 * The same pattern with the lookahead turned round. It reads the app's manifest alone, whose
 * removals also apply to what the libraries ask for.
 */
const blocked = new Set(
  matches(manifest, /<uses-permission\s(?=[^>]*tools:node="remove")[^>]*?android:name="([^"]+)"/g),
);
/**
 * The set reduces a permission that several manifests share to one entry, so that it is reported
 * once at most.
 */
const permissions = [...new Set([manifest, ...libraries].flatMap(permissionsIn))].filter((name) => !blocked.has(name));

/**
 * With A and B found and B and C wanted, it reports A as unused and C as lacking. An empty
 * `wanted` forbids whatever is found.
 */
const differences = (system, found, wanted) => [
  ...found
    .filter((name) => !wanted.includes(name))
    .map((name) => `${system} asks for ${name}, which the app does not use.`),
  ...wanted.filter((name) => !found.includes(name)).map((name) => `${system} lacks ${name}.`),
];

/**
 * The search is recursive because the folders under `java` follow the app's package name. The
 * result is relative to `java`, which is why it is joined to that path again when the file is
 * read.
 */
const activity = readdirSync(path.join(android, 'src/main/java'), { recursive: true }).find((name) =>
  name.endsWith('MainActivity.kt'),
);
const privacy = read(ios, 'PrivacyInfo.xcprivacy');
/** The backup rules that the manifest names: one file for Android up to 11, and one with two lists from 12 on. */
const backupRules = matches(manifest, /android:(?:fullBackupContent|dataExtractionRules)="@xml\/(\w+)"/g)
  .map((name) => read(android, `src/main/res/xml/${name}.xml`))
  .join('');

/** What must be in the generated files, each with the sentence for when it is not. */
const NEEDED = [
  [
    read(android, 'src/main/java', activity),
    /onNewIntent.*\n\s*setIntent\(intent\)/,
    'Android: no link works while the app is in the background.',
  ],
  [
    read(android, 'src/main/res/mipmap-anydpi-v26/ic_launcher.xml'),
    /<foreground.*<background|<background.*<foreground/s,
    'Android has no adaptive icon.',
  ],
  [
    manifest,
    /default_notification_icon" android:resource="@drawable\/notification_icon"/,
    'Android would show a blank square beside reminders.',
  ],
  [
    manifest,
    /tools:replace="android:fullBackupContent,android:dataExtractionRules"/,
    'Android: the backup rules collide with those of the attribution kit.',
  ],
  [
    backupRules,
    /(<exclude domain="file" path="datastore\/RN_KEYCHAIN.preferences_pb"\/>.*){3}/s,
    "Android: backups carry the secure store's file to phones that cannot read it.",
  ],
  [
    manifest,
    /android:configChanges="[^"]*\|uiMode\|[^"]*\|fontScale\|/,
    'Android would start the app a second time, beside the first, when the text size changes.',
  ],
  [manifest, /android:resizeableActivity="false"/, 'Android: a split screen would cut off the app.'],
  [
    read(android, 'src/main/res/values/styles.xml'),
    /"android:useBoundsForWidth"[^>]*>false</,
    'Android 15 would cut off the last words of texts.',
  ],
  [
    read(projects, 'android/gradle.properties'),
    /^org\.gradle\.jvmargs=.*MaxMetaspaceSize=1g$/m,
    'Android: a release build would run out of memory.',
  ],
  [plist, /<key>ITSAppUsesNonExemptEncryption<\/key>\s*<false\/>/, 'iOS: each upload would ask about encryption.'],
  [
    plist,
    /(UsageDescription<\/key>\s*<string>This app does not use .*){2}/s,
    'iOS: the texts for photos and the microphone must say that the app uses neither.',
  ],
  [plist, /<key>UIStatusBarHidden<\/key>\s*<true\/>/, "iOS: an iPad's clock and battery would cover the top bar."],
  [plist, /<key>UIApplicationSceneManifest<\/key>/, 'iOS 27 would end the app at its launch: it declares no scenes.'],
  [
    read(projects, 'ios/Podfile'),
    /^\$RNFirebaseDisableSPM = true$/m,
    "iOS: the libraries that Firebase and Google's log-in share would be linked twice.",
  ],
  [read(projects, 'ios/Podfile'), /SceneGeometry\.keyWindow\(\)/, "iOS: Apple's log-in could end the app."],
  [privacy, /<key>NSPrivacyTracking<\/key>\s*<true\/>/, 'The privacy manifest of iOS says that nobody is tracked.'],
  [
    privacy,
    /<key>NSPrivacyTrackingDomains<\/key>\s*<array>\s*<string>[\w.-]+</,
    'The privacy manifest of iOS names no tracking domain.',
  ],
  [privacy, /NSPrivacyCollectedDataTypeEmailAddress/, 'The privacy manifest of iOS says that no data is collected.'],
];

/**
 * Foreground services and background modes are compared with empty lists, so one of either is
 * already a fault. The patterns in `NEEDED` have no `g` flag, with which `test` would start from a
 * remembered position.
 */
const faults = [
  ...differences('Android', permissions, ANDROID_PERMISSIONS),
  ...differences('Android', matches(manifest, /android:foregroundServiceType="(\w+)"/g), []),
  ...differences('Android', matches(manifest, /android:appCategory="(\w+)"/g), ['game']),
  ...differences('iOS', matches(plist, /<key>(\w+UsageDescription)<\/key>/g), IOS_QUESTIONS),
  ...differences('iOS in the background', matches(modes, /<string>(.*?)<\/string>/g), []),
  ...NEEDED.filter(([text, pattern]) => !pattern.test(text)).map(([, , fault]) => fault),
];
for (const fault of faults) console.error(fault);
if (!faults.length) console.log(`The native projects are as they should be: ${path.relative('.', projects)}`);
// Setting the code instead of calling `process.exit` lets Node finish writing the output first.
process.exitCode = faults.length ? 1 : 0;
