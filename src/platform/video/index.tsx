import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { IS_IOS } from '#/platform/device/platformChecks';
import { setSoundMode } from '#/platform/sound/soundMode';
import type { VideoProps } from './types';

const PROGRESS_EVERY_SECONDS = 0.25;

/** Plays a video file, uncropped. */
export const Video = ({ url, isPaused, onLoad, onProgress, onEnd, onError, style }: VideoProps) => {
  const player = useVideoPlayer(url, (created) => {
    created.timeUpdateEventInterval = PROGRESS_EVERY_SECONDS;
    // Otherwise a player's own music stops, and nobody starts it again.
    created.audioMixingMode = 'mixWithOthers';
  });

  const followStatus = useEffectEvent((status: string) => {
    if (status === 'readyToPlay') onLoad(player.duration);
    if (status === 'error') onError();
  });
  const progress = useEffectEvent(onProgress);
  const end = useEffectEvent(onEnd);
  useLayoutEffect(() => {
    const subscriptions = [
      player.addListener('statusChange', ({ status }) => followStatus(status)),
      player.addListener('timeUpdate', ({ currentTime }) => progress(currentTime)),
      player.addListener('playToEnd', () => end()),
    ];
    // The player starts loading when it is created, and may be ready before the listeners are added.
    followStatus(player.status);
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [player]);

  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [player, isPaused]);

  // On iOS the kit plays videos in an audio mode of its own, which ignores the mute switch, and leaves it behind.
  useEffect(() => (IS_IOS ? setSoundMode : undefined), []);

  // A texture view, because Android's default surface ignores the popup's slide and rounded corners.
  return (
    <VideoView player={player} nativeControls={false} contentFit="contain" surfaceType="textureView" style={style} />
  );
};
