/** Mocks of the native libraries below `src/platform`, whose native-side files run unmocked. */
import './kits';

// The app is started once per test file and stays mounted for all its tests.
process.env.RNTL_SKIP_AUTO_CLEANUP = 'true';

jest.mock('expo/src/environment/ExpoGo', () => ({ isRunningInExpoGo: () => false }));

const mockCalls = (...names: string[]) => Object.fromEntries(names.map((name) => [name, jest.fn(async () => {})]));

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => {
  const kit = require('@react-native-community/netinfo/jest/netinfo-mock');
  // Android's first report, and its only one on a line that it cannot name.
  const unknown = Promise.resolve({ type: 'unknown', isConnected: false });
  if (process.env.EXPO_OS === 'android')
    kit.addEventListener.mockImplementation((tell: (state: object) => void) => void unknown.then(tell));
  return kit;
});
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('react-native/Libraries/Settings/NativeSettingsManager', () => ({
  __esModule: true,
  default: { getConstants: () => ({ settings: {} }), setValues() {} },
}));

jest.mock('react-native-fbsdk-next', () => ({
  ...require('react-native-fbsdk-next/jest/mocks').default,
  Settings: jest.requireActual('react-native-fbsdk-next/lib/commonjs/FBSettings').default,
}));

jest.mock('@react-native-firebase/app', () => mockCalls('getApp'));
jest.mock('@react-native-firebase/perf', () => mockCalls('initializePerformance'));
jest.mock('@react-native-firebase/crashlytics', () => mockCalls('getCrashlytics', 'setUserId', 'recordError'));

jest.mock('expo-tracking-transparency', () => ({
  isAvailable: () => true,
  PermissionStatus: { GRANTED: 'granted', DENIED: 'denied' },
  requestTrackingPermissionsAsync: jest.fn(async () => ({ status: 'granted' })),
}));

jest.mock('react-native-keychain', () => require('./keychain').keychain);

/** On iOS, sounds and videos share one audio `session`. A phone call takes it away. */
jest.mock('expo-audio', () => {
  const isIos = process.env.EXPO_OS === 'ios';
  const session = { isInCall: false, obeysMuteSwitch: false };
  const createAudioPlayer = (_source: number, options?: { keepAudioSessionActive: boolean }) => {
    /** The kit ends the session soon after a sound, and iOS then stops a running video. */
    const end = () => {
      if (isIos && !options?.keepAudioSessionActive) setTimeout(() => jest.requireMock('expo-video').stop(), 100);
    };
    const player = {
      ...mockCalls('addListener', 'seekTo', 'remove'),
      loop: false,
      playing: false,
      volume: 1,
      play() {
        if (isIos && session.isInCall) throw new Error('The audio session could not be activated.');
        player.playing = player.loop;
        if (!player.loop) end();
      },
      pause() {
        player.playing = false;
        end();
      },
    };
    return player;
  };
  const setAudioModeAsync = async (mode: { playsInSilentMode: boolean }) =>
    void (session.obeysMuteSwitch = !mode.playsInSilentMode);
  return { session, setAudioModeAsync, createAudioPlayer };
});

/** `player` records the app's calls; `emit` simulates the native player's events. */
jest.mock('expo-video', () => {
  const listeners = new Map<string, CallableFunction>();
  let isPlaying = false;
  const setPlaying = (isNext: boolean) => () => {
    isPlaying = isNext;
    // On iOS the kit sets an audio mode of its own.
    if (process.env.EXPO_OS === 'ios') jest.requireMock('expo-audio').session.obeysMuteSwitch = false;
  };
  const player = {
    play: jest.fn(setPlaying(true)),
    pause: jest.fn(setPlaying(false)),
    status: 'loading',
    duration: 6,
    addListener(name: string, listener: () => void) {
      listeners.set(name, listener);
      return { remove: () => listeners.delete(name) };
    },
  };
  const emit = (name: string, event?: object) => listeners.get(name)?.(event);
  return {
    player,
    emit,
    stop: setPlaying(false),
    /** Plays the rest, unless something stops the video. */
    async finish() {
      await new Promise((resolve) => setTimeout(resolve, 200));
      if (isPlaying) emit('playToEnd');
    },
    useVideoPlayer: jest.fn((_url: string, setUp: (created: object) => void) => (setUp(player), player)),
    VideoView: (props: object) => require('react').createElement('VideoView', { testID: 'video-view', ...props }),
  };
});

/** `page` records the messages and scripts that the app sends to a game. */
jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle } = require('react');
  const page = mockCalls('injectJavaScript', 'postMessage', 'stopLoading');
  const WebView = ({ ref, ...props }: { ref: unknown }) => {
    useImperativeHandle(ref, () => page);
    return createElement('WebView', { testID: 'web-view', ...props });
  };
  return { page, WebView };
});
