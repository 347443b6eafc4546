import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './types';

const play = async (video: HTMLVideoElement) => {
  try {
    await video.play();
  } catch (error) {
    // A pause or a bad file rejects too; the element reports the latter by itself.
    if ((error as Error).name !== 'NotAllowedError' || video.muted) return;
    // Before the page's first touch a browser plays only what is silent.
    video.muted = true;
    await play(video);
  }
};

/** A video file, shown whole. */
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
