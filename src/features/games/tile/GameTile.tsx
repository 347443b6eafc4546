/*
 * Draws one game of a lobby list and decides what a press on it does. The tile is either closed,
 * when a press only shows the unlock level for a moment, or open, when a press plays and a long
 * press toggles the favourite. That choice combines the lock with a sneak peek that may still be
 * running. The hooks supply lock, jackpot, favourite, download and tutorial state, and the
 * overlays follow from them.
 */
import downloadIcon from '@edition/images/Embedded_Games_Assets/DownloadIcon.png';
import heart from '@edition/images/Favourites/Heart_ON.png';
import comingSoon from '@edition/images/Lobby_Assets/Coming_Soon.png';
import { memo, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { gameIconAddress } from '#/services/assets/cdnImagePaths';
import { getText } from '#/services/texts/getText';
import type { GameItem } from '#/state/games';
import { useAppSelector } from '#/state/store';
import { LobbyLayoutMetrics } from '#/theme/lobbyMetrics';
import { hp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { DownloadShade } from './DownloadShade';
import { GameLock } from './GameLock';
import { JackpotBand } from './JackpotBand';
import { SneakPeekBadge } from './SneakPeekBadge';
import { useGameDownload } from './useGameDownload';
import { useGameTile } from './useGameTile';
import { useTutorialHighlight } from './useTutorialHighlight';

/** How long a locked game shows its unlock level. */
const LEVEL_MS = 2500;

/**
 * The level appears on screen only after a press, so the accessible name of a closed tile states
 * it from the start.
 */
const lockedName = ({ GAME_NAME, UNLOCK_LEVEL }: GameItem) =>
  `${GAME_NAME}, ${getText('FROM')} ${getText('LEVEL')} ${UNLOCK_LEVEL}`;

/** A game in a lobby list: its icon, with overlays such as the lock, jackpot and download state. */
export const GameTile = memo(({ game }: { game: GameItem }) => {
  const theme = useThemeContext();
  const cacheId = useAppSelector(({ app }) => app.cacheId);
  const { isLocked, sneakPeekEnd, jackpot, isFavourite, open, toggleFavourite } = useGameTile(game);
  // Holds the end time that has passed, not a flag. If the peek ending at 1000 is over and the
  // game then gets one ending at 2000, the values differ and the new peek counts.
  const [endedSneakPeek, setEndedSneakPeek] = useState<number>();
  const [isLevelShown, setIsLevelShown] = useState(false);

  // Hides the level again after its time. Another press meanwhile sets the same state, so it
  // neither restarts the timer nor the shake.
  useEffect(() => {
    if (!isLevelShown) return undefined;
    const timer = setTimeout(() => setIsLevelShown(false), LEVEL_MS);
    return () => clearTimeout(timer);
  }, [isLevelShown]);

  // Turns false as soon as the badge reports the end, without waiting for new data from the
  // server.
  const isSneakPeek = sneakPeekEnd !== undefined && sneakPeekEnd !== endedSneakPeek;
  // A running sneak peek opens a locked game. When it ends, the next render closes the tile again.
  const isClosed = isLocked && !isSneakPeek;
  const { isMissing, progress } = useGameDownload(game);
  // A closed game offers no download. When the icon for it is shown, the heart is left out, even
  // for a favourite.
  const isDownloadable = isMissing && !isClosed;
  // The same address serves the picture, the mask of the download shade and the tutorial
  // highlight, so all of them show the same icon.
  const address = gameIconAddress(game.GAME_ID, cacheId);
  // `play` takes the place of `open` as the press handler, and `tile` has to be attached to the
  // outer view for the highlight.
  const { tile, play } = useTutorialHighlight(game.GAME_ID, address, open);
  // Later children lie over earlier ones: the shade comes before the picture to stay behind it,
  // and lock, heart and jackpot come after it.
  return (
    <View ref={tile} style={theme.GameTile.GameTileContainer}>
      <Pressable
        role="button"
        aria-label={isClosed ? lockedName(game) : (game.GAME_NAME ?? undefined)}
        style={isClosed ? styles.fill : dimWhenPressed(styles.fill, 0.2)}
        onPress={isClosed ? () => setIsLevelShown(true) : play}
        onLongPress={isClosed ? undefined : () => void toggleFavourite()}
      >
        {isClosed && <View style={[styles.shade, theme.GameTile.LockedShade]} />}
        <Picture
          source={address}
          placeholder={comingSoon}
          resizeMode="stretch"
          style={[styles.fill, isClosed && (isLevelShown ? styles.faint : styles.dim)]}
        />
        {isClosed && <GameLock level={game.UNLOCK_LEVEL} isLevelShown={isLevelShown} />}
        {isDownloadable && (
          <View style={[styles.placed, theme.GameTile.DownloadButton]}>
            <Picture source={downloadIcon} style={styles.fill} />
          </View>
        )}
        {isFavourite && !isDownloadable && (
          <Picture source={heart} resizeMode="stretch" style={[styles.fill, jackpot !== undefined && styles.lowered]} />
        )}
        {progress !== undefined && <DownloadShade icon={address} progress={progress} />}
        {jackpot !== undefined && <JackpotBand>{jackpot}</JackpotBand>}
        {isSneakPeek && <SneakPeekBadge end={sneakPeekEnd} onEnd={() => setEndedSneakPeek(sneakPeekEnd)} />}
      </Pressable>
    </View>
  );
});

const styles = StyleSheet.create({
  fill: StyleSheet.absoluteFill,
  placed: { position: 'absolute' },
  /** Below the jackpot, which would cover the heart. */
  lowered: { top: hp(6), bottom: -hp(6) },
  /** Keeps the room's background from showing through a dimmed icon, and tints it. */
  shade: {
    ...StyleSheet.absoluteFill,
    margin: '5%',
    borderRadius: LobbyLayoutMetrics.gameWidth * 0.13,
  },
  dim: { opacity: 0.6 },
  faint: { opacity: 0.4 },
});
