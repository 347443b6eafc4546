/*
 * Plays a list of pictures as an animation at 30 frames a second. The props are wishes: a change
 * in them is handed to follow during rendering, and a timer then calls step while the sprite is
 * playing.
 */
import { useEffect, useState } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { useIsAfterFirstPaint } from '#/components/useIsAfterFirstPaint';
import { follow, newSprite, step, type Wishes } from './sprite';

const FRAME_MS = 1000 / 30;

type Props = Wishes & { frames: Record<string, PictureSource>; width: DimensionValue; height: DimensionValue };

/** A frame animation. All frames are mounted and one is visible, so that none has to load during playback. */
export const AnimatedSprite = ({ frames, width, height, shouldPlay, restart, showEnd }: Props) => {
  // The order of the keys is the order of playback.
  const pictures = Object.entries(frames);
  // The first paint mounts just the visible frame, and the others follow after it.
  const hasAllFrames = useIsAfterFirstPaint();
  const last = pictures.length - 1;
  const [sprite, setSprite] = useState(newSprite);
  const { wishes, shown, isPlaying } = sprite;
  // Setting state here makes React render again before anything is drawn. The new state has to
  // hold the new wishes, or this would repeat without end.
  if (wishes.shouldPlay !== shouldPlay || wishes.restart !== restart || wishes.showEnd !== showEnd)
    setSprite(follow(sprite, { shouldPlay, restart, showEnd }, last));

  useEffect(() => {
    if (!isPlaying) return undefined;
    // The update works on the latest state, so the timer need not restart with each frame.
    const timer = setInterval(() => setSprite((now) => step(now, last)), FRAME_MS);
    return () => clearInterval(timer);
  }, [isPlaying, last]);

  return (
    <View style={{ width, height }}>
      {pictures.map(
        ([name, picture], index) =>
          (hasAllFrames || index === shown) && (
            <Picture
              key={name}
              source={picture}
              style={[StyleSheet.absoluteFill, { opacity: index === shown ? 1 : 0 }]}
            />
          ),
      )}
    </View>
  );
};
