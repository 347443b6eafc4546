/*
 * Plays a video from its address and shows how far it has got. The address decides between the
 * YouTube player and the plain one, and both receive the same `player` props. Their progress
 * reports set `seconds`, from which the time text and the bar are worked out, while end and error
 * go straight to the parent.
 */
import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { RichText } from '#/components/text/RichText';
import { appState } from '#/platform/appState';
import { APP_STATE } from '#/platform/appState/types';
import { Video } from '#/platform/video';
import { YouTubeVideo } from '#/platform/video/YouTubeVideo';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { millisToMinutesAndSeconds, playedPercent, youTubeIdOf } from './playback';

type Props = { url?: string; isPaused: boolean; onEnd: () => void; onError: () => void };

/**
 * Returns a boolean, so going from inactive to background changes nothing and causes no new
 * render.
 */
const isAway = () => appState.now() === APP_STATE.BACKGROUND || appState.now() === APP_STATE.INACTIVE;

/** The video with its time and progress bar. It pauses while the app is in the background. */
export const VideoScreen = ({ url, isPaused, onEnd, onError }: Props) => {
  const theme = useThemeContext().VideoAds;
  const [seconds, setSeconds] = useState(0);
  // Zero until `Video` reports it on load. `playedPercent` then answers 0 rather than dividing by
  // zero.
  const [duration, setDuration] = useState(0);
  const isInBackground = useSyncExternalStore(appState.subscribe, isAway);
  const player = { isPaused: isPaused || isInBackground, onProgress: setSeconds, onEnd, onError, style: styles.fill };
  // Compared with undefined below, not tested for truth: a YouTube address that names no id gives
  // an empty one and still belongs to the YouTube player. Without a `url` neither player is
  // mounted.
  const youTubeId = url ? youTubeIdOf(url) : undefined;

  // At 15 of 30 seconds the text reads 0:15 / 0:30 and the bar is half full. At 29.8 it reads 0:30
  // and the bar is full, as 99.3 per cent counts as all.
  return (
    <View style={[styles.screen, theme.Screen]}>
      <View style={styles.fill}>
        {youTubeId !== undefined && <YouTubeVideo videoId={youTubeId} {...player} />}
        {youTubeId === undefined && url ? <Video url={url} onLoad={setDuration} {...player} /> : null}
      </View>
      <View style={styles.strip}>
        <RichText style={styles.time}>
          {`${millisToMinutesAndSeconds(seconds * 1000)} / ${millisToMinutesAndSeconds(duration * 1000)}`}
        </RichText>
        <View style={[styles.track, theme.ProgressTrack]}>
          <View style={[styles.fill, theme.ProgressFill, { width: `${playedPercent(seconds, duration)}%` }]} />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, margin: rf(6), borderRadius: 12, overflow: 'hidden' },
  fill: { flex: 1 },
  strip: { height: rf(22), flexDirection: 'row', alignItems: 'center', paddingHorizontal: rf(12) },
  time: { width: rf(68), fontSize: rf(10), fontWeight: '600' },
  track: { flex: 1, height: '27%', borderRadius: 5, overflow: 'hidden' },
});
