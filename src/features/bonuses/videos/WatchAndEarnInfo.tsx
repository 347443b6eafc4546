/*
 * Tells the player that all videos are watched and counts down to the next ones. `useReset` reads
 * the reset time from the store, sets a timer that closes the popup then, and hands the same time
 * to the countdown text. The layout comes from `VideoNotice`.
 */
import divider from '@edition/images/Shop_VIP_Divider.png';
import timerBacking from '@edition/images/Watch_and_Earn_Assets/Timer_Backing.png';
import laterPicture from '@edition/images/Watch_and_Earn_Assets/Watch&Earn_PopupIcon.png';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { TimeRemainingText } from '#/components/countdown/TimeRemainingText';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { closePopup } from '#/services/navigation/closePopup';
import type { ModalComponent } from '#/services/navigation/modalComponent';
import { getText } from '#/services/texts/getText';
import { Routes } from '#/shared/routes';
import { TimerRegistry } from '#/shared/timerRegistry';
import { useAppSelector } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { VideoNotice } from './VideoNotice';

/** Closes the popup at the reset, when there are new videos. Returns the time of the reset. */
const useReset = () => {
  // Milliseconds since the epoch, as it is compared with `Date.now()`. A missing date becomes 0,
  // which counts as past.
  const refreshDate = useAppSelector(({ videoAds }) => videoAds.refreshDate ?? 0);
  useEffect(() => {
    // A past date sets no timer and needs no cleanup, so the popup then stays until something else
    // closes it.
    if (refreshDate <= Date.now()) return undefined;
    const timer = TimerRegistry.register(refreshDate - Date.now(), close);
    // Runs when the date changes or the popup unmounts. If the date is replaced 400 ms before it
    // is due, it lies within the 1000 ms margin and the popup closes here. Replaced a minute
    // early, it does not, and the effect sets a new timer for the new date.
    return () => {
      TimerRegistry.unregister(timer);
      // `offerVideoAfter` may fire first and replace the date, which cancels this timer.
      if (refreshDate <= Date.now() + 1000) close();
    };
  }, [refreshDate]);
  return refreshDate;
};

/**
 * Lives outside the hook, so it is the same function on every render and need not be among the
 * effect's dependencies.
 */
const close = () => closePopup(Routes.WatchAndEarnInfo);

const ComeBackLater = () => {
  const theme = useThemeContext().WatchAndEarnInfo;
  const refreshDate = useReset();
  // The backing comes before the countdown text and fills its box absolutely, so it lies behind
  // the text without moving it.
  return (
    <VideoNotice title={getText('COME_BACK_LATER')} theme={theme.ComeBackLater} picture={laterPicture}>
      <RichText style={styles.words}>{getText('ALREADY_WATCHED_ALL')}</RichText>
      <Picture source={divider} resizeMode="stretch" style={styles.divider} />
      <RichText style={[styles.words, styles.bold]}>{getText('COME_BACK_IN')}</RichText>
      <View style={styles.timer}>
        <Picture source={timerBacking} style={StyleSheet.absoluteFill} />
        <TimeRemainingText until={refreshDate} style={styles.time} />
      </View>
    </VideoNotice>
  );
};

/** The popup with the countdown to the next videos, shown when none is left. */
export const WatchAndEarnInfo: ModalComponent = Object.assign(ComeBackLater, {
  AsModalProps: { animationType: 'slide' } as const,
});

/**
 * Only the height of `timer` is set and the width follows from the ratio: a height of 38 gives
 * about 147.
 */
const styles = StyleSheet.create({
  words: { fontSize: rf(tabletPhone(17, 13)), fontWeight: '500', textAlign: 'center' },
  bold: { fontWeight: '700' },
  divider: { width: '60%', height: rf(3) },
  timer: {
    height: rf(tabletPhone(50, 38)),
    aspectRatio: 240 / 62,
    paddingBottom: rf(3),
    alignItems: 'center',
    justifyContent: 'center',
  },
  time: { fontSize: rf(tabletPhone(22, 17)), fontWeight: '600' },
});
