/*
 * Shows the player's favourites by picking them out of the VIP, slot and table lists in the store.
 * The server is asked for the favourites when the room opens and again whenever their number
 * changes. A reply that takes the list from 0 to 4 games therefore causes one more request, after
 * which the number stays the same and the requests stop.
 */
import emptyRoom from '@edition/images/Empty_favorites_Message/Empty_Info.png';
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { GamePage } from '#/features/games/list/GamePage';
import { LobbyLayout } from '#/features/games/list/LobbyLayout';
import { toPages, visibleGames } from '#/features/games/list/pages';
import { useRoom } from '#/features/games/list/useRoom';
import { AppBackgroundKeys } from '#/state/app';
import type { FavouriteGame, GameRoom } from '#/state/games';
import { useAppSelector } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { fetchFavourites } from './fetchFavourites';

/** The favourites among the games of these lists' first rooms, in the order of the lists. */
const favouritePages = (favourites: FavouriteGame[], ...lists: GameRoom[][]) => {
  // Ids are compared as strings, because a number would never equal a `GAME_ID` in the set.
  const ids = new Set(favourites.map(({ game_id }) => String(game_id)));
  // A favourite that none of the lists holds is dropped, so there can be fewer tiles than
  // favourites.
  return toPages(lists.flatMap(visibleGames).filter(({ GAME_ID }) => ids.has(GAME_ID)));
};

/** The room of the player's favourite games, from all the other rooms. */
export const Favourites = () => {
  useRoom('favorites', AppBackgroundKeys.FAVOURITES);
  const favourites = useAppSelector(({ favouriteGames }) => favouriteGames.gameList);
  const vip = useAppSelector(({ vipGames }) => vipGames.gameList);
  const slots = useAppSelector(({ slotGames }) => slotGames.gameList);
  const tables = useAppSelector(({ tableGames }) => tableGames.gameList);
  // The order of the arguments is the order on the screen: VIP games, slots, tables.
  const pagedGames = useMemo(() => favouritePages(favourites, vip, slots, tables), [favourites, vip, slots, tables]);
  // oxlint-disable-next-line react/exhaustive-effect-dependencies -- refetches when their number changes
  useEffect(() => void fetchFavourites(), [favourites.length]);

  // The picture for an empty room also appears when there are favourites but the lists do not hold
  // them, for instance before the rooms have loaded.
  return (
    <LobbyLayout>
      {pagedGames.length > 0 ? (
        <GamePage pagedGames={pagedGames} pageNumber={0} />
      ) : (
        <View style={styles.empty}>
          <Picture source={emptyRoom} style={styles.picture} />
        </View>
      )}
    </LobbyLayout>
  );
};

const styles = StyleSheet.create({
  empty: {
    flex: 1,
    height: '100%',
    paddingRight: tabletPhone('5%', '25%'),
    paddingBottom: tabletPhone(0, '1%'),
  },
  picture: { width: '100%', height: '100%' },
});
