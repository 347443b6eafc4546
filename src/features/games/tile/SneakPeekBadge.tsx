/*
 * Lays a countdown over a badge picture, centred at the bottom of the tile that contains it. The
 * end time serves twice: the timer counts down to it, and the refresh that follows is given the
 * same value.
 */
import badge from '@edition/images/SneakPeek/Timer_displayed_screen.png';
import { StyleSheet, View } from 'react-native';
import { CountdownTimer } from '#/components/countdown/CountdownTimer';
import { Picture } from '#/components/image/Picture';
import { refreshAfterSneakPeek } from '#/features/games/refreshAfterSneakPeek';
import { counterTypes } from '#/shared/countdown';
import { palette } from '#/theme/palette';
import { hp } from '#/theme/responsiveSize';

type Props = { /** In milliseconds since 1970. */ end: number; onEnd: () => void };

/** The countdown of a sneak peek, during which a locked game is open to everybody. */
export const SneakPeekBadge = ({ end, onEnd }: Props) => (
  <View style={styles.badge}>
    <Picture source={badge} style={StyleSheet.absoluteFill} />
    <CountdownTimer
      justTimerText
      counterType={counterTypes.SNEAK_PEEK}
      endDate={end}
      endTimerCallback={() => {
        onEnd();
        // Started after `onEnd` and not awaited, so the caller hears of the end at once, however
        // long the refresh takes.
        void refreshAfterSneakPeek(end);
      }}
      style={styles.time}
    />
  </View>
);

/**
 * The negative `bottom` lets the badge hang over the lower edge of its parent, so a parent that
 * clips its overflow would cut it off.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    bottom: -hp(1),
    alignSelf: 'center',
    width: hp(20),
    height: hp(8),
    alignItems: 'center',
    justifyContent: 'center',
  },
  time: { color: palette.common[1], fontSize: hp(3.4), fontWeight: '600' },
});
