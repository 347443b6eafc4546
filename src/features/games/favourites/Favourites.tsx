import emptyRoom from '@edition/images/Empty_favorites_Message/Empty_Info.png';
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { GamePage } from '#/features/games/list/GamePage';
import { LobbyLayout } from '#/features/games/list/LobbyLayout';
import { useRoom } from '#/features/games/list/useRoom';
import { AppBackgroundKeys } from '#/state/app';
import { useAppSelector } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { favouritePages } from './favouritePages';
import { fetchFavourites } from './fetchFavourites';

/** The room of the player's favourite games, from all the other rooms. */
export const Favourites = () => {
  useRoom('favorites', AppBackgroundKeys.FAVOURITES);
  const favourites = useAppSelector(({ favouriteGames }) => favouriteGames.gameList);
  const vip = useAppSelector(({ vipGames }) => vipGames.gameList);
  const slots = useAppSelector(({ slotGames }) => slotGames.gameList);
  const tables = useAppSelector(({ tableGames }) => tableGames.gameList);
  const pagedGames = useMemo(() => favouritePages(favourites, vip, slots, tables), [favourites, vip, slots, tables]);
  // oxlint-disable-next-line react/exhaustive-effect-dependencies -- refetches when their number changes
  useEffect(() => void fetchFavourites(), [favourites.length]);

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
