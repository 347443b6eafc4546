/*
 * Places the chest's frames in a box that fills its parent and hands the three flags on to the
 * sprite. Thanks to memo, it renders again only when one of these flags changes, not with each
 * render of its parent.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedSprite } from './AnimatedSprite';
import { chestFrames } from './chestFrames';

type Props = { playAnimation: boolean; restart: boolean; showEnd: boolean };

/** The chest of the timed bonus: ready, opening, or empty. */
export const AnimatedApp = memo(({ playAnimation, restart, showEnd }: Props) => (
  <View style={styles.chest}>
    <AnimatedSprite
      frames={chestFrames}
      width="100%"
      height="100%"
      shouldPlay={playAnimation}
      restart={restart}
      showEnd={showEnd}
    />
  </View>
));

/**
 * Lifts the chest by 25 from its normal position without moving its neighbours.
 */
const styles = StyleSheet.create({ chest: { width: '100%', height: '100%', bottom: 25 } });
