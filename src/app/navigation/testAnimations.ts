import { Animated } from 'react-native';

const { timing } = Animated;

/** For tests: runs an animation also when it starts at another's end. The library's stand-in skips its callback. */
jest.spyOn(Animated, 'timing').mockImplementation((value, config) => {
  const animation = timing(value, config);
  const start: typeof animation.start = (onEnd) => {
    animation.start();
    onEnd?.({ finished: true });
  };
  return { ...animation, start };
});
