import { existsSync } from 'node:fs';
import path from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { buildConfig, edition, editionFiles } from './config/edition';
import { firebaseFilesFor } from './config/firebase';
import { privacyManifest } from './config/privacy';
import { missingForRelease } from './config/release';

const settings = buildConfig();
const missing = settings.ENVIRONMENT === 'PROD' ? missingForRelease(settings) : [];
if (missing.length > 0)
  throw new Error(
    `A release needs real values for: ${missing.join(', ')}. It takes none from config/local.env. See docs/phones.md.`,
  );

const {
  APPLICATION_NAME: name = edition,
  PRODUCT_BUNDLE_IDENTIFIER: id = `com.example.${edition}`,
  VERSION_BUILD: build = '1',
} = settings;
const picture = (file: string) => {
  const found = editionFiles(`images/${file}.png`).find(existsSync);
  return found && `./${path.relative(__dirname, found)}`;
};
const icon = picture('App_Icon');
const figure = picture('App_Icon_Foreground');
const firebase = firebaseFilesFor(edition, id);
const linksHost = settings.LINKS_HOST;
const launchColor = `#${settings.LAUNCH_COLOR ?? '000000'}`;

const config: ExpoConfig = {
  name,
  icon,
  slug: edition,
  scheme: edition,
  version: `${settings.VERSION_MAJOR}.${settings.VERSION_MINOR}.${settings.VERSION_PATCH}`,
  orientation: 'landscape',
  platforms: ['ios', 'android', 'web'],
  updates: { enabled: false },
  ios: {
    bundleIdentifier: id,
    buildNumber: build,
    supportsTablet: true,
    requireFullScreen: true, // else tablets may rotate the app to portrait
    googleServicesFile: firebase.ios,
    associatedDomains: linksHost ? [`applinks:${linksHost}`] : [],
    config: { usesNonExemptEncryption: false }, // HTTPS and the system's keychain need no export papers
    infoPlist: {
      // Libraries could ask for photos and, below, the microphone. The App Store wants a text for each; none is shown.
      NSPhotoLibraryUsageDescription: 'This app does not use your photos.',
      // Shown when a player holds a picture in a game and saves it. Without it, iOS would end the app.
      NSPhotoLibraryAddUsageDescription: 'The picture will be added to your photos.',
      UIStatusBarHidden: true, // built with iOS 27's tools, the app can't hide it itself on iPads
    },
    privacyManifests: privacyManifest(settings.TRACKING_DOMAINS ?? ''),
  },
  android: {
    package: id,
    versionCode: Number(build),
    adaptiveIcon: { foregroundImage: figure, backgroundImage: picture('App_Icon_Background') },
    googleServicesFile: firebase.android,
    permissions: ['SCHEDULE_EXACT_ALARM'], // else reminders come late
    // What libraries ask for and the app does not use.
    blockedPermissions: [
      'SYSTEM_ALERT_WINDOW',
      'READ_EXTERNAL_STORAGE',
      'WRITE_EXTERNAL_STORAGE',
      'USE_BIOMETRIC',
      'USE_FINGERPRINT',
      'ACCESS_WIFI_STATE',
    ].map((permission) => `android.permission.${permission}`),
    intentFilters: linksHost
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: [{ scheme: 'https', host: linksHost }],
          },
        ]
      : [],
  },
  web: { output: 'single', favicon: icon },
  extra: { router: { root: 'none' } }, // src/app is our own layer, not Expo Router's routes folder
  plugins: [
    [
      'expo-build-properties',
      {
        ios: {
          useFrameworks: 'dynamic', // Firebase's pods need frameworks
          enableSceneSupport: true, // else iOS 27 ends the app at its launch
        },
        android: { usesCleartextTraffic: settings.API_ROOT?.startsWith('http://') === true },
      },
    ],
    // Otherwise the app requests the microphone and background audio, and uses neither.
    [
      'expo-audio',
      {
        microphonePermission: 'This app does not use the microphone.',
        recordAudioAndroid: false,
        enableBackgroundPlayback: false,
      },
    ],
    ['expo-splash-screen', { image: figure, imageWidth: 240, backgroundColor: launchColor }],
    './config/withAndroidLayout',
    './config/withBackupRules',
    './config/withGradleMemory',
    './config/withLinksInBackground',
    './config/withMendedKits',
    [
      'react-native-fbsdk-next',
      {
        appID: settings.FACEBOOK_APP_ID,
        clientToken: settings.FACEBOOK_CLIENT_TOKEN,
        displayName: name,
        scheme: `fb${settings.FACEBOOK_APP_ID}`,
      },
    ],
    [
      'expo-tracking-transparency',
      {
        userTrackingPermission: 'Your data will be used to deliver personalized offers and improved gaming experience',
      },
    ],
    'expo-iap',
    ['expo-navigation-bar', { hidden: true }], // it holds the back button; a swipe reveals it
    ['expo-notifications', { icon: picture('Notification_Icon'), color: launchColor }],
    'expo-video',
    'expo-apple-authentication',
    'react-native-appsflyer',
    // CocoaPods, as for Google's log-in: from two sources, the libraries that both use would be linked twice.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/crashlytics',
    '@react-native-firebase/perf',
  ],
};
export default config;
