import type { ImageStyle } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { CdnImagePaths } from '#/services/assets/cdnImagePaths';
import type { EventItem } from '#/shared/eventRecords';
import { onCard } from './cardMetrics';

type Place = { at: number; style: ImageStyle };

const place = (at: number, x: number, y: number, size: number): Place => ({
  at,
  style: {
    position: 'absolute',
    left: onCard(x - size / 2),
    top: onCard(y - size / 2),
    width: onCard(size),
    height: onCard(size),
  },
});

/** For one, two and three icons: which goes where, from back to front. */
const PLACES = [
  [place(0, 50, 84, 88)],
  [place(1, 64, 110, 60), place(0, 36, 78, 60)],
  [place(0, 27, 114, 46), place(2, 73, 114, 46), place(1, 50, 80, 62)],
];

/** The icons of up to three games of an event's first activity. */
export const GameImage = ({ item }: { item: EventItem }) => {
  const gameIds = item.activities?.[0]?.counter?.params?.gameIds ?? [];
  return PLACES[Math.min(gameIds.length, PLACES.length) - 1]?.map(({ at, style }) => (
    <Picture key={at} source={{ uri: `${CdnImagePaths.SLOT_ICON_MOBILE}${gameIds[at]}.png` }} style={style} />
  ));
};
