/*
 * Shows a badge that counts down to the end date in the query parameters, provided the feature is
 * enabled. The date is copied into state on mount, and that state alone decides whether the badge
 * is visible. When the time is up the badge hides itself and the games are refreshed.
 */
import badge from '@edition/images/SneakPeek/Timer_displayed_screen.png';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CountdownTimer } from '#/components/countdown/CountdownTimer';
import { Picture } from '#/components/image/Picture';
import { refreshAfterSneakPeek } from '#/features/games/public';
import { hasFeature } from '#/services/featureFlags/hasFeature';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { counterTypes, normalizeTimestamp } from '#/shared/countdown';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { QueryParams } from '#/shared/queryParams';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/** Unix time in seconds; 0 if the game is not a sneak peek. */
const sneakPeekEnd = () =>
  hasFeature(FeatureFlagKeys.FE_SNEAK_PEEK)
    ? Number(queryParamProxy.findParam<string>(QueryParams.PARAM_SNEAK_PEEK_END_DATE, '0'))
    : 0;

/** The countdown of the time left in a sneak peek. */
export const SneakPeekTimer = () => {
  // Passed as a function, so the parameter and the flag are read on mount only; later changes to
  // them have no effect.
  const [end, setEnd] = useState(sneakPeekEnd);
  // Written as a negation so that NaN, from a date that is not a number, also hides the badge.
  if (!(end > 0)) return null;
  return (
    <View style={styles.badge}>
      <Picture source={badge} style={StyleSheet.absoluteFill} />
      <CountdownTimer
        justTimerText
        counterType={counterTypes.SNEAK_PEEK}
        endDate={normalizeTimestamp(end)}
        endTimerCallback={() => {
          // `end` keeps its old value in this closure, so the refresh below still gets the real
          // end date.
          setEnd(0);
          void refreshAfterSneakPeek(normalizeTimestamp(end));
        }}
        style={styles.time}
      />
    </View>
  );
};

/**
 * The badge starts 20 units off screen, so the time's left margin shifts it towards the visible
 * part.
 */
const styles = StyleSheet.create({
  // Attached to the edge of the screen.
  badge: {
    position: 'absolute',
    top: '10%',
    left: -rf(20),
    width: rf(100),
    height: rf(30),
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
  },
  time: { marginLeft: rf(10), color: palette.common[1], fontSize: rf(12), fontWeight: '600', textAlign: 'center' },
});
