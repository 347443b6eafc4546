/*
 * Provides the lobby tooltip and the slide hook that it shares with the picture tooltips. The hook
 * turns `animationState` into a vertical offset, which Tooltip applies as a transform around
 * TooltipContainer. Inside goes either the caller's children or a pressable row, which is disabled
 * when there is no handler.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { onAnimationThread } from '#/platform/animation';
import { tabletPhone } from '#/theme/deviceChoice';
import { TooltipContainer } from './TooltipContainer';
import { TooltipTitleText } from './TooltipTitleText';
import type { TooltipProps } from './types';

/**
 * Equals the default `slideMs` of showSlidingTooltip, which hides the tooltip after that time; a
 * longer slide here would be cut off before its end.
 */
const SLIDE_MS = 500;
/** Vertical offsets from which the tooltip slides in and to which it slides out. */
const START = tabletPhone(-500, -200);
const END = tabletPhone(-800, -200);

export const useTooltipSlide = (state: TooltipProps['animationState']) => {
  // The initializer runs once per mount, so a later change of state moves the same value on from
  // where it is. Without a state the tooltip starts in place at 0.
  const [offset] = useState(() => new Animated.Value(state ? START : 0));
  useEffect(() => {
    if (!state) return undefined;
    const toValue = state === 'in' ? 0 : END;
    const run = Animated.timing(offset, { toValue, duration: SLIDE_MS, ...onAnimationThread });
    run.start();
    // Stops the running slide before the next one starts, or when the tooltip unmounts, so a
    // change from 'in' to 'out' halfway leaves just one animation in charge of the offset.
    return () => run.stop();
  }, [offset, state]);
  return offset;
};

/** A lobby tooltip. Renders its children, or else a title with a picture and a subtitle. */
export const Tooltip = ({ children, ...props }: TooltipProps & { children?: ReactNode }) => {
  const translateY = useTooltipSlide(props.animationState);
  const { source, imageStyle, containerStyle, tipStyle, showArrow, bottom, actionHandler } = props;
  return (
    <Animated.View role="tooltip" style={[styles.box, { transform: [{ translateY }] }, containerStyle]}>
      <TooltipContainer tipStyle={tipStyle} showArrow={showArrow} bottom={bottom}>
        {children ?? (
          <Pressable disabled={!actionHandler} onPress={actionHandler} style={dimWhenPressed(styles.row)}>
            {source !== undefined && (
              <View style={imageStyle?.width === undefined ? styles.icon : styles.picture}>
                <Picture source={source} resizeMode="contain" style={[styles.iconSize, imageStyle]} />
              </View>
            )}
            <TooltipTitleText {...props} />
          </Pressable>
        )}
      </TooltipContainer>
    </Animated.View>
  );
};

/**
 * A picture without a width of its own gets the 27 by 27 icon size and a margin; one with a width
 * is centred in a column that takes 30% of the row.
 */
const styles = StyleSheet.create({
  box: { position: 'absolute', zIndex: 100, width: 300, height: 120, alignItems: 'center' },
  row: { width: '100%', height: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { marginRight: 10 },
  picture: { width: '30%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  iconSize: { width: 27, height: 27 },
});
