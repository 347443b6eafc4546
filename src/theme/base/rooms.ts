import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { LobbyLayoutMetrics } from '#/theme/lobbyMetrics';
import { palette } from '#/theme/palette';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { box, picture, text } from '#/theme/themeStyles';

const { common, primary } = palette;

/** The rooms of the lobby with their games, missions and events; tooltips and tutorials. */
export const rooms = {
  GameTile: {
    GameTileContainer: box({ width: LobbyLayoutMetrics.gameWidth, height: LobbyLayoutMetrics.gameHeight }),
    JackpotText: text({
      color: primary[15],
      fontSize: tabletPhone(rf(16), rf(10.5)),
      fontWeight: '600',
    }),
    DownloadButton: box({ width: '35%', height: '35%', top: '3%', left: '1%', zIndex: 3 }),
    /** The edition's middle tone, under the dimmed icon of a locked game. */
    LockedShade: box({ backgroundColor: '#50008A' }),
  },

  PinnedPanel: {
    BannerWrapper: box({ marginBottom: wp(2.5) }),
    /** With one banner there are no dots below it. */
    BannerWrapperSingle: box({ marginBottom: wp(0.5) }),
    SliderDots: box({ bottom: tabletPhone(-wp(3.5), -wp(3.2)) }),
  },

  GameUnavailable: {
    ButtonImageStyle: picture({ width: '50%', height: '50%', paddingTop: 0 }),
  },

  TimeRemaining: {
    TimerLabel: text({ fontSize: rf(10), color: common[1], marginLeft: '3%' }),
  },

  MissionTabs: {
    TabContainer: box({ flexDirection: 'row', position: 'absolute', top: '-10%', right: -30, zIndex: 5 }),
  },

  EntriesCounter: {
    EntriesLabelWrapper: box({
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      zIndex: 1,
      height: tabletPhone(androidIos(hp(11), hp(10)), wp(4.7)),
    }),
  },

  /** Two colours for the gradients of every tooltip; the first is also that of its arrow. */
  DefaultTooltip: {
    Background: { stopColor1: '#14012c', stopColor2: '#060516' },
    Border: { stopColor1: '#d5bd92', stopColor2: '#cfab3e' },
  },

  FtueTooltip: {
    BetterRewardsText: text({ color: common[1], fontSize: rf(16), fontWeight: '600' }),
    BiggerBetsText: text({ color: common[1], fontSize: rf(14) }),
  },

  OnboardingLayer: {
    TextStyle: text({ color: common[1] }),
  },
};
