import { device } from '../platform/device';
import { tabletPhone } from './deviceChoice';

const screenHeight = device.screen().height;

export const TopBarHeight = {
  height: screenHeight * tabletPhone(0.08, 0.13),
  heightKEZ: screenHeight * tabletPhone(0.08, 0.115),
};

export const BottomBarHeight = { height: screenHeight * tabletPhone(0.11, 0.15) };

const lobbyHeight = screenHeight - TopBarHeight.height - BottomBarHeight.height;
const lobbyTopPadding = TopBarHeight.height * tabletPhone(1.3, 0.5);
const lobbyBottomPadding = BottomBarHeight.height * tabletPhone(1.1, 0.5);
const lobbyContentHeight = lobbyHeight - lobbyTopPadding - lobbyBottomPadding;

/** What lies between the two bars of the lobby: two rows of square game tiles. */
export const LobbyLayoutMetrics = {
  lobbyHeight,
  lobbyTopPadding,
  lobbyBottomPadding,
  lobbyContentHeight,
  gameHeight: lobbyContentHeight / 2,
  gameWidth: lobbyContentHeight / 2,
  gamelistAndPanelHolderMarginBottom: tabletPhone(0, BottomBarHeight.height * 0.5),
};
