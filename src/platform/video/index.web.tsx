import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './types';

const play = async (video: HTMLVideoElement) => {
  try {
    await video.play();
  } catch (error) {
    // A pause or a bad file rejects too; the element's error event reports the latter.
    if ((error as Error).name !== 'NotAllowedError' || video.muted) return;
    // Before the first touch, browsers autoplay only muted videos.
    video.muted = true;
    await play(video);
  }
};

/** Plays a video file, uncropped. */
export const Video = ({ url, isPaused, onLoad, onProgress, onEnd, onError, style }: VideoProps) => {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (isPaused) video.current?.pause();
    else if (video.current) void play(video.current);
  }, [isPaused]);

  return (
    <View style={style}>
      <video
        ref={video}
        src={url}
        playsInline
        disablePictureInPicture
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'contain', pointerEvents: 'none' }}
        onLoadedMetadata={({ currentTarget: { duration } }) => onLoad(Number.isFinite(duration) ? duration : 0)}
        onTimeUpdate={({ currentTarget }) => onProgress(currentTarget.currentTime)}
        onEnded={onEnd}
        onError={onError}
      />
    </View>
  );
};
