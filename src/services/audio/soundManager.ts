import type { SoundPlayer } from '#/platform/sound';
import { currentlyPlayingMusic, currentlyPlayingSfx } from '#/state/audio';
import { selectOpenGame } from '#/state/games';
import { store } from '#/state/store';
import { cancelFade, fadeToFull, fadeToSilence } from './fades';
import type { SoundKey } from './soundManifest';

const START_SCREEN = 'StartScreen';
const MUSIC: SoundKey = 'backgroundMusic';
const CROWD: SoundKey = 'crowdsTalking';

let currentScreen = '';
/** Music and crowd sounds that failed to start. The next tap retries them. */
const unplayedPlayer = new Set<SoundKey>();

const isInGame = () => selectOpenGame(store.getState()).gameId !== '';
const isSoundEnabled = () => Boolean(store.getState().playerInfo.soundEffects);
const isMusicEnabled = () => Boolean(store.getState().playerInfo.music);
const isOnStartScreen = () => currentScreen === START_SCREEN;
const getMusicByName = (key: SoundKey): SoundPlayer | undefined => store.getState().audio.musicPlayers[key];

const resetPlayer = (player?: SoundPlayer | '') => {
  if (!player) return;
  cancelFade(player);
  player.setVolume(0);
  player.stop();
};

const setVolumeAndPlay = (player: SoundPlayer, volume: number, key: SoundKey) => {
  cancelFade(player);
  // Music that is already playing keeps its volume: dropping back to the start of its fade would sound like a glitch.
  if (key !== MUSIC || !player.isPlaying()) player.setVolume(volume);
  player.play();
  SoundManager.fadeIn(key);
  if ((key === MUSIC || key === CROWD) && !player.isPlaying()) unplayedPlayer.add(key);
};

/** Plays music and effects by key, as the player's settings allow. A key without a sound player is ignored. */
export const SoundManager = {
  isInGame,
  isSoundEnabled,
  isMusicEnabled,
  getMusicByName,
  resetPlayer,
  getCurrentScreen: () => currentScreen,
  setCurrentScreen(name: string) {
    currentScreen = name;
  },

  playMusic(key: SoundKey, volume = 0.1) {
    const player = getMusicByName(key);
    if (!player) return;
    store.dispatch(currentlyPlayingMusic(player));
    if (!isMusicEnabled() || isInGame()) SoundManager.fadeOut(key);
    else setVolumeAndPlay(player, volume, key);
  },

  /** A forced effect is heard inside a game too, and on the start screen whatever the settings say. */
  playSfx(key: SoundKey, isForced = false, volume = 1) {
    const player = getMusicByName(key);
    if (!player) {
      if (key === CROWD) unplayedPlayer.add(key);
      return;
    }
    store.dispatch(currentlyPlayingSfx(player));
    const isAllowed = isForced ? isSoundEnabled() || isOnStartScreen() : isSoundEnabled() && !isInGame();
    if (isAllowed) setVolumeAndPlay(player, volume, key);
    else resetPlayer(player);
  },

  /** Only the music fades in. */
  fadeIn(key: SoundKey) {
    const player = getMusicByName(key);
    if (key === MUSIC && player && player.getVolume() !== 1) fadeToFull(player);
  },
  fadeOut(key: SoundKey) {
    unplayedPlayer.delete(key);
    const player = getMusicByName(key);
    if (player && player.getVolume() > 0) fadeToSilence(player);
  },

  pauseMusic: () => SoundManager.fadeOut(MUSIC),
  pauseSfx: () => resetPlayer(store.getState().audio.currentlyPlayingSfx),

  /** Call it on every button press. */
  onClick() {
    if (isSoundEnabled() || isOnStartScreen()) getMusicByName('buttonClick')?.play();
    if (isOnStartScreen() || (isSoundEnabled() && !isInGame())) {
      for (const key of unplayedPlayer) {
        const player = getMusicByName(key);
        if (!player) continue;
        store.dispatch(key === MUSIC ? currentlyPlayingMusic(player) : currentlyPlayingSfx(player));
        player.play();
      }
      unplayedPlayer.clear();
    }
  },

  /** Plays the coin drop, followed by its ending. */
  playCoinSfx() {
    if (!isSoundEnabled()) return;
    const coins = getMusicByName('coinDropLoop');
    coins?.play();
    setTimeout(() => getMusicByName('coinDropTerminator')?.play(), (coins?.getDuration() ?? 0) * 1000);
  },
};
