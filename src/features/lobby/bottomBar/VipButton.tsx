/*
 * Switches between the slots and the VIP room, or opens a popup for players who may not enter.
 * What the button shows and what it does are decided separately: the picture and label follow
 * leadsBack, while a press follows isInRoom and canEnter. Quick repeated presses are dropped
 * before either path.
 */
import slots from '@edition/images/Bottom_Bar_Assets/SLOTS.png';
import locked from '@edition/images/Bottom_Bar_Assets/VIP_Entry_Locked.png';
import open from '@edition/images/Bottom_Bar_Assets/VIP_Room.png';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { closeSideMenu } from '#/features/lobby/closeSideMenu';
import { SoundManager } from '#/services/audio/soundManager';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Routes } from '#/shared/routes';
import { AppBackgroundKeys } from '#/state/app';
import { useAppSelector } from '#/state/store';
import { useThemeContext } from '#/theme/ThemeContext';
import { BarButton } from './BarButton';
import { openFromBar } from './openFromBar';

/** Further presses are ignored for this long, while the room opens. */
const QUIET_MS = 1500;

/** Opens the VIP room or, from there, returns to the slots. */
export const VipButton = ({ routeName }: { routeName: string }) => {
  const theme = useThemeContext().BottomBar;
  const isUnlocked = useAppSelector(({ consumables }) => consumables.isVipRoomUnlocked);
  // An empty game list means no entry, so until the games are loaded a press opens the popup.
  const canEnter = useAppSelector(({ vipGames }) => Boolean(vipGames.gameList[0]?.can_enter_room));
  const hasVipBackground = useAppSelector(({ app }) => app.appBackground === AppBackgroundKeys.VIP_GAMES);
  // The sports room can be a VIP room too. Its background tells.
  const isInRoom = routeName === Routes.VIP || hasVipBackground;
  // On the VIP route this also needs the pass. When the pass has ended there, the button shows the
  // locked room, yet a press still leads home because it checks isInRoom.
  const leadsBack = (isUnlocked && isInRoom) || hasVipBackground;
  // Starts one quiet period in the past. With 0, a first press 900 ms after the page began would
  // be ignored, but here the difference is 2400 ms and it counts.
  const pressedAt = useRef(-QUIET_MS);

  const onPress = () => {
    const now = performance.now();
    if (now - pressedAt.current < QUIET_MS) return;
    // Set before the paths divide, so the popup is protected as well. Ignored presses do not reach
    // this line and do not prolong the wait.
    pressedAt.current = now;
    // Being in the room comes first, so a player without entry can still leave it.
    if (!isInRoom && !canEnter) {
      openFromBar(Routes.VipAccessFlow);
      return;
    }
    SoundManager.onClick();
    closeSideMenu();
    queryParamProxy.navigate(NavigationService, isInRoom ? Routes.Home : Routes.VIP);
  };

  return (
    <BarButton label={leadsBack ? 'Slots' : 'VIP room'} onPress={onPress} style={theme.BottomBarItem}>
      <Picture
        source={leadsBack ? slots : isUnlocked ? open : locked}
        style={[styles.icon, leadsBack ? theme.SlotsIcon : theme.VipIcon]}
      />
    </BarButton>
  );
};

const styles = StyleSheet.create({ icon: { width: '100%' } });
