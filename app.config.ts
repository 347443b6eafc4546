import { existsSync } from 'node:fs';
import path from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { buildTexts, edition, editionFiles } from './config/edition';

const texts = buildTexts();
const { APPLICATION_NAME: name = edition, APP_ID: id = `com.example.${edition}`, VERSION_BUILD: build = '1' } = texts;
const found = editionFiles('images/App_Icon.png').find(existsSync);
const icon = found && `./${path.relative(__dirname, found)}`;

const config: ExpoConfig = {
  name,
  icon,
  slug: edition,
  scheme: edition,
  version: `${texts.VERSION_MAJOR}.${texts.VERSION_MINOR}.${texts.VERSION_PATCH}`,
  orientation: 'landscape',
  platforms: ['ios', 'android', 'web'],
  updates: { enabled: false },
  ios: {
    bundleIdentifier: id,
    buildNumber: build,
    supportsTablet: true,
    requireFullScreen: true, // else tablets may turn the app upright
    googleServicesFile: './config/firebase/GoogleService-Info.plist',
  },
  android: {
    package: id,
    versionCode: Number(build),
    googleServicesFile: './config/firebase/google-services.json',
  },
  web: { output: 'single', favicon: icon },
  extra: { router: { root: 'none' } }, // src/app is a room of ours, not Expo Router's folder of screens
  plugins: [
    ['expo-build-properties', { ios: { useFrameworks: 'dynamic' } }], // Firebase 26 refuses 'static'
    ['expo-audio', { microphonePermission: false }], // else the app asks for a microphone that it never uses
    [
      'react-native-fbsdk-next',
      {
        appID: texts.FACEBOOK_APP_ID,
        clientToken: texts.FACEBOOK_CLIENT_TOKEN,
        displayName: name,
        scheme: `fb${texts.FACEBOOK_APP_ID}`,
      },
    ],
    ['@react-native-google-signin/google-signin', { iosUrlScheme: texts.GOOGLE_IOS_URL_SCHEME }],
    [
      'expo-tracking-transparency',
      {
        userTrackingPermission: 'Your data will be used to deliver personalized offers and improved gaming experience',
      },
    ],
    'expo-iap',
    ['expo-navigation-bar', { hidden: true }], // the back key lies on it; a swipe brings it up
    'expo-notifications',
    'expo-video',
    'expo-apple-authentication',
    'react-native-appsflyer',
    '@react-native-firebase/app',
    '@react-native-firebase/crashlytics',
    '@react-native-firebase/perf',
  ],
};
export default config;
