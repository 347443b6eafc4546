/*
 * Records the download of game files: the game being fetched, its progress and error, the games
 * already stored and those that failed. The actions are independent of each other, so clearing the
 * id, for example, leaves progress and error as they are, and each has to be cleared by its own
 * action. The reducer only takes notes: it starts no download and doesn't apply the limit on
 * stored games.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from './actionTypes';
import { write } from './write';

/**
 * A `Date` becomes a text when it is saved as JSON, so readers of `lastPlayedDate` have to handle
 * both forms.
 */
export type DownloadedGame = { gameId: string; provider: string; lastPlayedDate: Date | string };

type GameDownloadState = {
  /** Id of the game whose files are being downloaded. */
  isDownloading: string;
  /**
   * Empty until a limit has been set, which is not the same as a limit of 0.
   */
  maxDownloadedGames: number | '';
  /**
   * The key is the record's own `gameId`.
   */
  downloadedGames: Record<string, DownloadedGame>;
  downloadProgress: number;
  downloadErrorMessage: string;
  /** Games whose download has failed. They are always played from the server afterwards. */
  downloadFailedGames: Record<string, string>;
};

const initialState: GameDownloadState = {
  isDownloading: '',
  maxDownloadedGames: '',
  downloadedGames: {},
  downloadProgress: 0,
  downloadErrorMessage: '',
  downloadFailedGames: {},
};

export const setIsDownloading = createAction<string>(ActionTypes.SET_IS_DOWNLOADING);
export const clearIsDownloading = createAction(ActionTypes.CLEAR_IS_DOWNLOADING);
export const setMaxDownloadedGames = createAction<number | ''>(ActionTypes.SET_MAX_DOWNLOADED_GAMES);
export const setDownloadedGames = createAction<DownloadedGame>(ActionTypes.SET_DOWNLOADED_GAMES);
export const removeDownloadedGame = createAction<string>(ActionTypes.REMOVE_DOWNLOADED_GAME);
export const setDownloadProgress = createAction<number>(ActionTypes.SET_DOWNLOAD_PROGRESS);
export const clearDownloadProgress = createAction(ActionTypes.CLEAR_DOWNLOAD_PROGRESS);
export const setDownloadErrorMessage = createAction<string>(ActionTypes.SET_DOWNLOAD_ERROR_MESSAGE);
export const clearDownloadErrorMessage = createAction(ActionTypes.CLEAR_DOWNLOAD_ERROR_MESSAGE);
export const setDownloadFailedGames = createAction<string>(ActionTypes.SET_DOWNLOAD_FAILED_GAMES);

export const gameDownloadReducer = createReducer(initialState, (on) => {
  on.addCase(setIsDownloading, write('isDownloading'))
    .addCase(clearIsDownloading, (state) => {
      // The empty id means that no download is running.
      state.isDownloading = '';
    })
    .addCase(setMaxDownloadedGames, write('maxDownloadedGames'))
    .addCase(setDownloadedGames, (state, { payload }) => {
      // Storing a game again replaces its record, so a newer `lastPlayedDate` makes no duplicate.
      state.downloadedGames[payload.gameId] = payload;
    })
    .addCase(removeDownloadedGame, (state, { payload }) => {
      // An id that isn't in the list changes nothing.
      delete state.downloadedGames[payload];
    })
    .addCase(setDownloadProgress, write('downloadProgress'))
    .addCase(clearDownloadProgress, (state) => {
      state.downloadProgress = 0;
    })
    .addCase(setDownloadErrorMessage, write('downloadErrorMessage'))
    .addCase(clearDownloadErrorMessage, (state) => {
      state.downloadErrorMessage = '';
    })
    .addCase(setDownloadFailedGames, (state, { payload }) => {
      // Serves as a set: the id is both key and value, so a repeated failure adds nothing. No
      // action here takes an id out again.
      state.downloadFailedGames[payload] = payload;
    });
});
