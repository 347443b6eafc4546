/*
 * Builds one interpolation per animated property over the positions of the frames. `complete`
 * fills in what a frame omits, so each output range is as long as the input range, as
 * `interpolate` requires.
 */
import { Animated } from 'react-native';
import { complete, type KeyframesProps } from './keyframeTypes';

/** A view that follows its frames as an animated value moves. */
export const DrivenKeyframes = ({ progress, frames, style, children }: KeyframesProps<Animated.Value>) => {
  const along = (name: 'opacity' | 'translateX' | 'translateY' | 'scale') =>
    progress.interpolate({
      inputRange: frames.map(({ at }) => at),
      outputRange: frames.map((frame) => complete(frame)[name]),
    });
  const transform = [
    { translateX: along('translateX') },
    { translateY: along('translateY') },
    { scale: along('scale') },
  ];
  return <Animated.View style={[style, { opacity: along('opacity'), transform }]}>{children}</Animated.View>;
};
