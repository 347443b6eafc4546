/*
 * Mounts the app-wide hooks for start-up, connection and session, then derives from the store what
 * the player sees. The flags combine in two stages: fonts, texts and reachability open the app,
 * and a signed-in player may have to wait for assets as well. The result reaches the screens
 * through the AreScreensOpen context, which ScreenGate reads to mount or unmount them. The
 * preloader and the spinners fill the waits.
 */
import { ActivityIndicator, StatusBar, StyleSheet, View } from 'react-native';
import { useMoment } from '#/app/moments';
import type { Frame } from '#/app/navigation/activeScreen';
import { useFetchAhead } from '#/app/useFetchAhead';
import { Picture } from '#/components/image/Picture';
import { Preloader } from '#/features/start/public';
import { useTexts } from '#/services/texts/useTexts';
import { useUrls } from '#/services/urls/useUrls';
import { BuildConfig } from '#/shared/buildConfig';
import { BOOLEANS } from '#/shared/constants';
import { Routes } from '#/shared/routes';
import { AppBackgroundKeys, selectIsReachable } from '#/state/app';
import type { RootState } from '#/state/slices';
import { useAppSelector } from '#/state/store';
import { getAppBackgroundImage } from '#/theme/getAppBackgroundImage';
import { palette } from '#/theme/palette';
import { useAppFonts } from '#/theme/useAppFonts';
import { LateSpinner } from './LateSpinner';
import { AreScreensOpen, ScreenGate } from './ScreenGate';
import { useBackKey } from './useBackKey';
import { useConnection } from './useConnection';
import { useFeatureFlagsLoad } from './useFeatureFlagsLoad';
import { useFirstCheck } from './useFirstCheck';
import { useForeground } from './useForeground';
import { useGameFilesCheck } from './useGameFilesCheck';
import { useSessionRestart } from './useSessionRestart';
import { useStartRoute } from './useStartRoute';
import { useUpdateNotice } from './useUpdateNotice';

/**
 * Any value other than BOOLEANS.FALSE, an unset one included, leaves preloading on.
 */
const preloadsAssets = BuildConfig.PRELOAD_ASSETS !== BOOLEANS.FALSE;

/** With asset preloading on, a signed-in player waits for the pictures and the start data. */
const selectIsReady = ({ token, load }: RootState) =>
  token.token === '' || !preloadsAssets || (load.initAssetsLoaded && load.lastInitApp > 0);

/**
 * Offline and unanswered restarts are left out because useConnection and useSessionRestart put up
 * notices for them, and a spinner would suggest progress that is not happening.
 */
const selectIsRestarting = ({ device, app }: RootState) =>
  device.isConnected && app.restartSession && !app.isRestartUnanswered;

/** The app's outer frame: renders the background and decides whether screens are shown. */
export const AuthSwitch: Frame = ({ routeName, children }) => {
  useForeground();
  useBackKey();
  useFirstCheck();
  useUpdateNotice();
  useGameFilesCheck();
  useConnection();
  useUrls();
  // Effects run in call order, so on reconnection useConnection has cleared its notice before this
  // hook calls restartAgain.
  useSessionRestart();
  useStartRoute();
  useFeatureFlagsLoad();

  const texts = useTexts();
  // Both hooks must run on every render, which is why useTexts is called above and not to the
  // right of the && operator.
  const areWordsReady = useAppFonts() && texts !== undefined;
  const isReachable = useAppSelector(selectIsReachable);
  const isRestarting = useAppSelector(selectIsRestarting);
  const isReady = useAppSelector(selectIsReady);
  const isBlocked = useAppSelector(({ update }) => update.hasForceUpdate);
  const roomBackground = useAppSelector(({ app }) => app.appBackground);
  const promotion = useAppSelector(({ promotions }) => promotions.background);
  const { promotionImagesUrl } = useAppSelector(({ app }) => app.assetsUrls);

  const isOpen = areWordsReady && isReachable;
  const showsStart = isOpen && isReady && routeName === Routes.Start;
  useMoment('startScreen', showsStart);
  useFetchAhead(showsStart, 'accounts');
  const background = getAppBackgroundImage(
    isReachable ? roomBackground : AppBackgroundKeys.NORMAL,
    promotion,
    promotionImagesUrl,
  );
  // The lobby skips ScreenGate, so it stays mounted even while the context value is false. For
  // example, a signed-in player with preloading on, words ready, the app reachable and lastInitApp
  // at 0 gets isOpen true and isReady false: other screens unmount and the Preloader shows.
  return (
    <View style={[styles.root, isBlocked && styles.blocked]}>
      <StatusBar hidden />
      <Picture source={background} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <AreScreensOpen value={isOpen && isReady}>
        {routeName === Routes.Lobby ? children : <ScreenGate>{children}</ScreenGate>}
      </AreScreensOpen>
      {isOpen && !isReady && <Preloader />}
      {isRestarting && <LateSpinner />}
      {!areWordsReady && (
        <View style={styles.spinner}>
          <ActivityIndicator size="large" color={palette.primary[9]} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: palette.common[0] },
  blocked: { pointerEvents: 'none' },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
