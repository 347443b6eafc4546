import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { Picture } from './Picture';
import type { SlicedPictureProps } from './slices';
import { type Strip, strips } from './strips';

/** Offset and length at which to draw the whole picture so that one slice fills its strip. */
const behind = ({ from, to, cutFrom, cutTo }: Strip) => {
  const length = (to - from) / (cutTo - cutFrom);
  return { start: -cutFrom * length, length };
};

const toPixel = PixelRatio.roundToNearestPixel;

/** Fills its parent with a picture whose borders keep their size, using nine clipped views. */
export const SlicedPicture = ({ source, cuts, borders, isSizedByHeight }: SlicedPictureProps) => {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const unit = isSizedByHeight ? height : 1;
  const columns = strips(width, [borders.left * unit, borders.right * unit], [cuts.left, cuts.right], toPixel);
  const rows = strips(height, [borders.top * unit, borders.bottom * unit], [cuts.top, cuts.bottom], toPixel);
  return (
    <View style={StyleSheet.absoluteFill} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {rows.flatMap((row) =>
        columns.map((column) => {
          const across = behind(column);
          const down = behind(row);
          return (
            <View
              key={row.key + column.key}
              style={{
                position: 'absolute',
                overflow: 'hidden',
                left: column.from,
                top: row.from,
                width: column.to - column.from,
                height: row.to - row.from,
              }}
            >
              <Picture
                source={source}
                resizeMode="stretch"
                allowDownscaling={false}
                style={{
                  position: 'absolute',
                  left: across.start,
                  top: down.start,
                  width: across.length,
                  height: down.length,
                }}
              />
            </View>
          );
        }),
      )}
    </View>
  );
};
