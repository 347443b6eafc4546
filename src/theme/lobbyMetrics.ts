import { device } from '#/platform/device';
import { EditionPredicates } from '#/shared/editions';
import { androidIos, tabletPhone } from './deviceChoice';
import { wp } from './responsiveSize';

const screenHeight = device.screen().height;

export const TopBarHeight = {
  height: screenHeight * tabletPhone(0.08, 0.13),
  heightKEZ: screenHeight * tabletPhone(0.08, 0.115),
};

/** The top bar's height in this edition's lobby. */
export const topBarHeight = EditionPredicates.isKez ? TopBarHeight.heightKEZ : TopBarHeight.height;

export const BottomBarHeight = { height: screenHeight * tabletPhone(0.11, 0.15) };

const lobbyHeight = screenHeight - TopBarHeight.height - BottomBarHeight.height;
const lobbyTopPadding = TopBarHeight.height * tabletPhone(1.3, 0.5);
const lobbyBottomPadding = BottomBarHeight.height * tabletPhone(1.1, 0.5);
const lobbyContentHeight = lobbyHeight - lobbyTopPadding - lobbyBottomPadding;

/** Layout of the area between the lobby's two bars: two rows of square game tiles. */
export const LobbyLayoutMetrics = {
  lobbyHeight,
  lobbyTopPadding,
  lobbyBottomPadding,
  lobbyContentHeight,
  gameHeight: lobbyContentHeight / 2,
  gameWidth: lobbyContentHeight / 2,
  gamelistAndPanelHolderMarginBottom: tabletPhone(0, BottomBarHeight.height * 0.5),
};

const screenWidth = device.screen().width;
const menuWidth = wp(tabletPhone(40, 26));

/** The closed side menu is off screen, with only its handle showing. */
export const SideMenuDimensions = {
  menuWidth,
  handleWidth: menuWidth * androidIos(0.16, 0.14),
  menuMarginClosed: screenWidth * androidIos(0.052, 0.065),
  menuMarginOpen: screenWidth * androidIos(0.02, 0.014),
};
