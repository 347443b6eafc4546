/*
 * Keeps what is known of the device: whether it is connected, by which type of connection, and its
 * own description. Each of the three actions replaces one part and leaves the others alone.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from './actionTypes';
import { write } from './write';

export type DeviceRecord = { os_version: string; device: string; id_value: string };

type DeviceState = {
  isConnected: boolean;
  connectionType: string;
  /** Nested twice under the same name; `notificationId` reads it there. */
  deviceInfo: { deviceInfo?: DeviceRecord };
};

/**
 * The app counts as connected until something reports otherwise.
 */
const initialState: DeviceState = { isConnected: true, connectionType: '', deviceInfo: {} };

export const setIsConnected = createAction<boolean>(ActionTypes.SET_IS_CONNECTED);
export const setConnectType = createAction<string>(ActionTypes.SET_CONNECTION_TYPE);
export const saveDeviceInfo = createAction<DeviceRecord>(ActionTypes.SAVE_DEVICE_INFO);

export const deviceReducer = createReducer(initialState, (on) => {
  on.addCase(setIsConnected, write('isConnected'))
    .addCase(setConnectType, write('connectionType'))
    .addCase(saveDeviceInfo, (state, { payload }) => {
      // Replaces the whole inner record. Before the first save it is missing, so readers have to
      // allow for undefined.
      state.deviceInfo.deviceInfo = payload;
    });
});
