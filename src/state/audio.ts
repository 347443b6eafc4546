/*
 * Keeps the app's sound players in the Redux state, so that code elsewhere can reach what is
 * playing. The reducer hands each action to `write` with the name of one field.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { SoundPlayer } from '#/platform/sound';
import { ActionTypes } from './actionTypes';
import { write } from './write';

type AudioState = {
  musicPlayers: Record<string, SoundPlayer>;
  /**
   * Starts without a player, so readers must rule out the empty text before calling a player's
   * methods.
   */
  currentlyPlayingMusic: SoundPlayer | '';
  currentlyPlayingSfx: SoundPlayer | '';
};

const initialState: AudioState = { musicPlayers: {}, currentlyPlayingMusic: '', currentlyPlayingSfx: '' };

export const preloadMusic = createAction<Record<string, SoundPlayer>>(ActionTypes.PRELOAD_MUSIC);
export const currentlyPlayingMusic = createAction<SoundPlayer | ''>(ActionTypes.CURRENTLY_PLAYING_MUSIC);
export const currentlyPlayingSfx = createAction<SoundPlayer | ''>(ActionTypes.CURRENTLY_PLAYING_SFX);

export const audioReducer = createReducer(initialState, (on) => {
  on.addCase(preloadMusic, write('musicPlayers'))
    .addCase(currentlyPlayingMusic, write('currentlyPlayingMusic'))
    .addCase(currentlyPlayingSfx, write('currentlyPlayingSfx'));
});
