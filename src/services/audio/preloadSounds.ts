import type { SoundPlayer } from '#/platform/sound';
import { preloadMusic } from '#/state/audio';
import { store } from '#/state/store';
import { NativeSoundService } from './nativeSoundService';
import { SoundManifest } from './soundManifest';

/** Creates a player for each sound without a working one. Working players are kept, or the music would play twice. */
export const preloadSounds = () => {
  const known: Record<string, SoundPlayer | undefined> = store.getState().audio.musicPlayers;
  const players = Object.entries(SoundManifest).map(([key, sound]) => {
    const player = known[key];
    if (player && !player.hasFailed()) return [key, player];
    player?.release();
    return [key, NativeSoundService.playSound(sound)];
  });
  store.dispatch(preloadMusic(Object.fromEntries(players) as Record<string, SoundPlayer>));
};
