/*
 * Tests the sound manager together with the real fades, preloading and store. Only the platform's
 * players are replaced, by mocks that remember their volume and whether they play, and fake timers
 * stand in for the waiting. Each test starts with newly made players, both settings on, no screen
 * name and no game open.
 */
import { makeStore } from '#/app/store/store';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { setGameId, setGameProvider } from '#/state/games';
import { setSoundSettings } from '#/state/playerInfo';
import { store } from '#/state/store';
import { preloadSounds } from './preloadSounds';
import { SoundManager } from './soundManager';

type Options = { loops: boolean; onFail: (reason: string) => void };

/** Silent mock players that track their state. */
const mockMade: { fail: () => void }[] = [];
jest.mock('#/platform/sound', () => ({
  createSoundPlayer(_source: number, { onFail }: Options) {
    let [volume, isPlaying, hasFailed] = [1, false, false];
    // Kept in order of creation, so that a test can make a chosen player fail later, as a broken
    // file would.
    mockMade.push({
      fail() {
        hasFailed = true;
        onFail('no such file');
      },
    });
    return {
      play: () => void (isPlaying = true),
      stop: () => void (isPlaying = false),
      isPlaying: () => isPlaying,
      setVolume: (next: number) => void (volume = next),
      getVolume: () => volume,
      // In seconds. playCoinSfx turns it into a delay of 1080 ms.
      getDuration: () => 1.08,
      hasFailed: () => hasFailed,
      release: () => {},
    };
  },
}));

const player = (key: Parameters<typeof SoundManager.getMusicByName>[0]) => SoundManager.getMusicByName(key)!;
const openGame = (id: string) => {
  store.dispatch(setGameId(id));
  // An empty id gives an empty provider too, which closes the game.
  store.dispatch(setGameProvider(id && 'house'));
};

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied before preloadSounds fills it again, so that positions match the order of the sound
  // keys.
  mockMade.splice(0);
  makeStore();
  store.dispatch(setSoundSettings({ music: true, soundEffects: true }));
  // The screen name lives in the manager's module, not in the store, so a new store does not reset
  // it.
  SoundManager.setCurrentScreen('');
  preloadSounds();
});

test('music comes in slowly and ends within two seconds', () => {
  SoundManager.playMusic('backgroundMusic');
  expect(player('backgroundMusic').getVolume()).toBe(0.1);
  // Nine steps of 0.1 every 200 ms lead from 0.1 to 1.
  jest.advanceTimersByTime(1800);
  expect(player('backgroundMusic').getVolume()).toBe(1);

  SoundManager.pauseMusic();
  // Five of the ten steps down are done, so the music still plays at 0.5. It stops at the tenth,
  // after 2000 ms.
  jest.advanceTimersByTime(1000);
  expect(player('backgroundMusic').isPlaying()).toBe(true);
  jest.advanceTimersByTime(1000);
  expect([player('backgroundMusic').isPlaying(), player('backgroundMusic').getVolume()]).toEqual([false, 0]);
});

test('music that is started again while it fades out goes on', () => {
  SoundManager.playMusic('backgroundMusic');
  jest.advanceTimersByTime(2000);
  openGame('7');
  SoundManager.playMusic('backgroundMusic');
  // Three ticks of the fade-out bring the volume from 1 to 0.7. Starting again must cancel that
  // fade and rise from 0.7, otherwise the old timer would stop the music within the next 5000 ms.
  jest.advanceTimersByTime(600);
  openGame('');
  SoundManager.playMusic('backgroundMusic');
  jest.advanceTimersByTime(5000);
  expect([player('backgroundMusic').isPlaying(), player('backgroundMusic').getVolume()]).toEqual([true, 1]);
});

// Columns: name, forced, screen, settings, open game, heard. Forcing an effect overrides the open
// game, but it overrides the effects setting only on the start screen.
test.each([
  ['an effect', false, '', { soundEffects: true }, '', true],
  ['with effects off', false, '', { soundEffects: false }, '', false],
  ['inside a game', false, '', { soundEffects: true }, '7', false],
  ['forced, inside a game', true, '', { soundEffects: true }, '7', true],
  ['forced, with effects off', true, '', { soundEffects: false }, '', false],
  ['forced, with effects off, on the start screen', true, 'StartScreen', { soundEffects: false }, '', true],
])('%s', (_name, isForced, screen, settings, game, isHeard) => {
  store.dispatch(setSoundSettings(settings));
  SoundManager.setCurrentScreen(screen);
  openGame(game);
  SoundManager.playSfx('crowdsTalking', isForced, 0.7);
  expect(player('crowdsTalking').isPlaying()).toBe(isHeard);
});

test('the last coins fall right after the others', () => {
  SoundManager.playCoinSfx();
  jest.advanceTimersByTime(1079);
  expect(player('coinDropTerminator').isPlaying()).toBe(false);
  jest.advanceTimersByTime(1);
  expect(player('coinDropTerminator').isPlaying()).toBe(true);
});

test('loading again keeps every player that works and reports and replaces one that failed', () => {
  const sendEvent = jest.spyOn(MetricsFacade, 'sendEvent');
  const before = { ...store.getState().audio.musicPlayers };
  const keys = Object.keys(before);
  // Players are created in the order of the keys, so the key's index finds the matching mock.
  mockMade[keys.indexOf('alert')]!.fail();
  expect(sendEvent).toHaveBeenCalledWith('FRONTEND_ERROR', { error: 'no such file' });

  preloadSounds();
  const after = store.getState().audio.musicPlayers;
  // Compared by identity: a working player must be the very same object, as a second one could
  // play over it.
  expect(keys.filter((key) => after[key] !== before[key])).toEqual(['alert']);
});
