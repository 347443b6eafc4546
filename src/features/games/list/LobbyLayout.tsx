import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isEmpty } from '#/shared/objects';
import { useAppSelector } from '#/state/store';
import { LobbyLayoutMetrics, SideMenuDimensions } from '#/theme/lobbyMetrics';
import { DownloadNotice } from './DownloadNotice';

/**
 * The container of a room's content: two tiles high, beside the banners or the side menu's handle. Tells of a failed
 * download.
 */
export const LobbyLayout = ({ children }: { children: ReactNode }) => {
  const hasBanners = useAppSelector(({ promotions }) => !isEmpty(promotions.lobbyNews));
  return (
    <>
      <View style={styles.screen}>
        <View style={[styles.games, !hasBanners && styles.besideMenu]}>{children}</View>
      </View>
      <DownloadNotice />
    </>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center' },
  games: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: LobbyLayoutMetrics.lobbyContentHeight,
    marginBottom: LobbyLayoutMetrics.gamelistAndPanelHolderMarginBottom,
  },
  besideMenu: { paddingLeft: 3 * SideMenuDimensions.handleWidth },
});
