import {
  memo,
  startTransition,
  useCallback,
  useDeferredValue,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { GameTile } from '#/features/games/tile/GameTile';
import { getDeviceWidthHeight } from '#/platform/device/getDeviceWidthHeight';
import type { GameItem } from '#/state/games';
import { useAppSelector } from '#/state/store';
import { LobbyLayoutMetrics } from '#/theme/lobbyMetrics';
import { type Column, generateGameListData } from './generateGameListData';
import { useEndOfFavouritesOnboarding } from './useEndOfFavouritesOnboarding';
import { useFadeInAnimation } from './useFadeInAnimation';
import { useTutorialPlace } from './useTutorialPlace';

const { gameWidth, lobbyContentHeight } = LobbyLayoutMetrics;

/** Columns are mounted and unmounted in steps of this size, with as many kept on either side of the visible ones. */
const STRIDE = 4;
const strideAt = (x: number) => Math.floor(x / gameWidth / STRIDE);

const ColumnView = memo(({ column: { top, bottom }, at }: { column: Column; at: number }) => (
  <View style={[styles.column, !bottom && styles.half, { left: at * gameWidth }]}>
    <GameTile game={top} />
    {bottom && <GameTile game={bottom} />}
  </View>
));

type Props = { pagedGames: GameItem[][]; pageNumber: number };

/** A horizontally scrolling list of games in two rows. Only the columns near the viewport are mounted. */
export const GamePage = ({ pagedGames, pageNumber }: Props) => {
  const ftueStep = useAppSelector(({ currentOnboarding }) => currentOnboarding.ftueStep);
  const { gameList, scrollItemIndex } = useMemo(
    () => generateGameListData(pagedGames, pageNumber, ftueStep),
    [pagedGames, pageNumber, ftueStep],
  );
  useEndOfFavouritesOnboarding();
  const { fadeAnim } = useFadeInAnimation();
  const [width, setWidth] = useState(0);
  const [stride, setStride] = useState(() => Math.floor(Math.max(0, scrollItemIndex) / STRIDE));

  const list = useRef<ScrollView>(null);
  const [start] = useState(() => ({ x: Math.max(0, scrollItemIndex) * gameWidth, y: 0 }));
  // Browsers do not support `contentOffset`.
  useLayoutEffect(() => {
    if (start.x > 0) list.current?.scrollTo({ ...start, animated: false });
  }, [start]);

  const tutorialPlace = useTutorialPlace(gameList, width);
  const showTutorial = useCallback(() => {
    if (tutorialPlace === undefined) return;
    list.current?.scrollTo({ x: tutorialPlace, animated: false });
    // Not left to the scroll event, which may be dropped.
    startTransition(() => setStride(strideAt(tutorialPlace)));
  }, [tutorialPlace]);
  useEffect(showTutorial, [showTutorial]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    // The player's own scroll may not have come to rest when the tutorial began.
    if (tutorialPlace !== undefined && Math.abs(x - tutorialPlace) > 1) showTutorial();
    else if (strideAt(x) !== stride) startTransition(() => setStride(strideAt(x)));
  };
  // The first render has only the visible columns; their neighbours follow once the list has been measured.
  const hasNeighbours = useDeferredValue(width > 0);
  const inSight = Math.ceil((width || getDeviceWidthHeight().width) / gameWidth);
  const startColumn = Math.max(0, Math.min(scrollItemIndex, gameList.length - inSight));
  const first = hasNeighbours ? Math.max(0, (stride - 1) * STRIDE) : startColumn;
  const columns = gameList.slice(first, (hasNeighbours ? (stride + 2) * STRIDE : first) + inSight);

  return (
    <Animated.View
      style={[styles.page, { opacity: fadeAnim }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <ScrollView
        ref={list}
        horizontal
        contentContainerStyle={styles.content}
        contentOffset={start}
        showsHorizontalScrollIndicator={false}
        scrollEnabled={width < gameWidth * gameList.length}
        scrollEventThrottle={32}
        onScroll={onScroll}
      >
        <View style={{ width: gameWidth * gameList.length, height: lobbyContentHeight }}>
          {columns.map((column, at) => (
            <ColumnView key={column.key} column={column} at={first + at} />
          ))}
        </View>
      </ScrollView>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  /** Centres a room whose columns all fit. */
  content: { flexGrow: 1, justifyContent: 'center' },
  /** Some editions have smaller tiles, with room around. */
  column: {
    position: 'absolute',
    width: gameWidth,
    height: lobbyContentHeight,
    alignItems: 'center',
    justifyContent: 'space-around',
  },
  /** Keeps a single tile in the upper row. */
  half: { height: lobbyContentHeight / 2 },
});
