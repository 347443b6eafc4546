/*
 * Draws a picture so that its borders keep their thickness while the middle stretches. The outer
 * view reports its size through onLayout, and strips turns each side into at most three ranges,
 * pairing rendered edges with fractions of the picture. Each row and column pair becomes a
 * clipping view, in which behind sizes and shifts a full copy of the picture until the right part
 * shows. Until the first layout the size is zero, every strip is empty and nothing is drawn.
 */
import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { Picture } from './Picture';
import type { SlicedPictureProps } from './slices';

type Strip = { key: string; from: number; to: number; cutFrom: number; cutTo: number };

/** Three strips along one side: border, middle, border. Borders shrink together where there is no room for both. */
const strips = (length: number, borders: [number, number], cuts: [number, number]): Strip[] => {
  // With length 30 and borders of 20 and 20, share is 0.75: both borders become 15 and the empty
  // middle is filtered out. The "|| 1" avoids 0 / 0 when there are neither borders nor length.
  const share = Math.min(1, length / (borders[0] + borders[1] || 1));
  const edges = [0, borders[0] * share, length - borders[1] * share, length].map(PixelRatio.roundToNearestPixel);
  const cutEdges = [0, cuts[0], 1 - cuts[1], 1];
  return ['start', 'middle', 'end']
    .map((key, at) => ({
      key,
      from: edges[at]!,
      to: edges[at + 1]!,
      cutFrom: cutEdges[at]!,
      cutTo: cutEdges[at + 1]!,
    }))
    .filter(({ from, to, cutFrom, cutTo }) => to > from && cutTo > cutFrom);
};

/** Offset and length at which to draw the whole picture so that one slice fills its strip. */
const behind = ({ from, to, cutFrom, cutTo }: Strip) => {
  // A strip from 80 to 100 showing the fractions 0.5 to 1 needs a length of 20 / 0.5 = 40 and a
  // start of -20. The filter in strips keeps this divisor above zero.
  const length = (to - from) / (cutTo - cutFrom);
  return { start: -cutFrom * length, length };
};

/** Fills its parent with a picture whose borders keep their size, using nine clipped views. */
export const SlicedPicture = ({ source, cuts, borders, isSizedByHeight }: SlicedPictureProps) => {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const unit = isSizedByHeight ? height : 1;
  const columns = strips(width, [borders.left * unit, borders.right * unit], [cuts.left, cuts.right]);
  const rows = strips(height, [borders.top * unit, borders.bottom * unit], [cuts.top, cuts.bottom]);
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
