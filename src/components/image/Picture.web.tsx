import { type CSSProperties, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { whenIdle } from '#/shared/whenIdle';
import { boxAndFit, type PictureProps, type PictureSource } from './pictureProps';

export type { PictureSource } from './pictureProps';

/** In the browser a bundled picture is also an object with a `uri`. */
const addressOf = (source: PictureSource) => (typeof source === 'string' ? source : (source as { uri?: string })?.uri);

const LONGEST_WAIT_MS = 1000;
const waiting: HTMLImageElement[] = [];

const loadWaiting = () => {
  for (const image of waiting.splice(0)) image.loading = 'eager';
};

/** Pictures in sight load first, the others when the app is idle: loading them during a scroll would drop frames. */
const loadWhenIdle = (image: HTMLImageElement | null) => {
  if (image && waiting.push(image) === 1) void whenIdle(LONGEST_WAIT_MS).then(loadWaiting);
};

const FILL: CSSProperties = { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%' };

/** A plain `img`. On the web, the phones' image library measures its box at every render, which forces a reflow. */
export const Picture = (props: PictureProps) => {
  const { source, placeholder, contentPosition, blurRadius, alt = '', testID, onLoad, onError } = props;
  const { box, fit } = boxAndFit(props);
  const address = addressOf(source);
  const [loaded, setLoaded] = useState<string>();
  const [failed, setFailed] = useState<string>();

  return (
    <View testID={testID} style={[styles.box, box]}>
      {placeholder && (!address || loaded !== address) ? (
        <img alt="" src={addressOf(placeholder)} style={FILL} />
      ) : null}
      {address || alt ? (
        <img
          alt={alt}
          src={address || undefined}
          loading="lazy"
          ref={loadWhenIdle}
          draggable={false}
          style={{
            ...FILL,
            objectFit: fit,
            objectPosition: contentPosition,
            filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
            // Hides the browser's broken-image icon.
            opacity: !address || failed === address ? 0 : undefined,
          }}
          onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) => {
            if (placeholder) setLoaded(address);
            if (failed) setFailed(undefined);
            onLoad?.({ source: { width, height } });
          }}
          onError={() => {
            setFailed(address);
            onError?.();
          }}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
