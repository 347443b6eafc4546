import splash from '@edition/images/Start/Splash_BG.jpg';
import { useEffect, useLayoutEffect, type ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import { appState } from '#/platform/appState';
import { APP_STATE, type AppStateName } from '#/platform/appState/types';
import { facebook } from '#/platform/facebook';
import { BuildConfig } from '#/shared/buildConfig';
import { setTarget } from '#/state/app';
import { store, useAppSelector } from '#/state/store';
import { askForTracking } from './askForTracking';

const askWhenActive = (state: AppStateName) => {
  const isAsked = store.getState().attPermission.isAttPermissionRequested;
  if (state === APP_STATE.ACTIVE && !isAsked) void askForTracking();
};

/** The splash picture without any content. */
const BlankScreen = () => <Image source={splash} style={styles.fill} resizeMode="cover" />;

/** Shows the splash instead of the app until the tracking prompt has been answered, once per installation. */
export const AppInit = ({ children }: { children: ReactNode }) => {
  const isAsked = useAppSelector((state) => state.attPermission.isAttPermissionRequested);

  useEffect(() => {
    store.dispatch(setTarget(BuildConfig.APPLICATION_TARGET));
    // The app is usually active already, and then no change event fires.
    askWhenActive(appState.now());
    return appState.subscribe(askWhenActive);
  }, []);

  // A layout effect, so that it runs before the screens' effects send their first events.
  useLayoutEffect(() => {
    if (isAsked) facebook.initializeSDK();
  }, [isAsked]);

  return isAsked ? children : <BlankScreen />;
};

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
