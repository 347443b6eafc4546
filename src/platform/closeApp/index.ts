import { BackHandler } from 'react-native';

/** Leaves the app, as the back key does on its first screen. */
export const closeApp = () => BackHandler.exitApp();
