/*
 * Lays out the top bar over a lobby screen, with the balances taken from the store. The route name
 * goes to two hooks: `useNavigationBar` supplies the actions and decides on the Home button, and
 * `useCoinsAndLevel` decides whether the coins share the left half with the level bar. The
 * displays report presses through one shared `changeTooltipType`, which keeps the tooltip state
 * above them. Hiding the bar merely moves it, so its children stay mounted and keep their state.
 */
import backing from '@edition/images/Top_Bar_Backing.png';
import coinIcon from '@edition/images/Top_Bar_Assets/Coin_Icon.png';
import homeButton from '@edition/images/Top_Bar_Assets/Home_Button.png';
import loyaltyIcon from '@edition/images/Top_Bar_Assets/loyalty-icon.png';
import menuButton from '@edition/images/Top_Bar_Assets/Menu_Hamburger.png';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { ANIMATION_TYPE } from '#/components/animation/animations';
import { LottieAnimation } from '#/components/animation/LottieAnimation';
import { useGlide } from '#/components/animation/useGlide';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { TooltipTypes } from '#/components/tooltip/types';
import { LobbyLoop } from '#/features/lobby/LobbyLoop';
import { Tier } from '#/features/lobby/tierCard/Tier';
import { MissionsProgress, useHasMissionsProgress } from '#/features/missions/public';
import { EditionPredicates } from '#/shared/editions';
import { Routes } from '#/shared/routes';
import { TestIds } from '#/shared/testIds';
import { wholeNumber } from '#/shared/wholeNumber';
import { NavStateKeys } from '#/state/interface';
import { useAppSelector } from '#/state/store';
import { TopBarHeight } from '#/theme/lobbyMetrics';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { BuyButton } from './BuyButton';
import { CurrencyDisplay } from './CurrencyDisplay';
import { LevelBar } from './LevelBar';
import { SHINE } from './SHINE';
import { useCoinsAndLevel } from './useCoinsAndLevel';
import { useNavigationBar } from './useNavigationBar';

/**
 * `HIDE_BOTTOM` is absent because it leaves the top bar in place; `useCoinsAndLevel` uses it to
 * choose between coins and a long level bar.
 */
const { HIDE_TOP, HIDE_BOTH } = NavStateKeys;

const SLIDE_MS = 750;

/**
 * Gives the vertical offset of the bar. With a bar height of 60 the target is -90 when hidden,
 * half a bar further than its own height, and 0 when shown.
 */
const useHiding = () => {
  const isHidden = useAppSelector(({ navState: { navState } }) => navState === HIDE_TOP || navState === HIDE_BOTH);
  return useGlide(isHidden ? -1.5 * TopBarHeight.height : 0, SLIDE_MS, 0);
};

type Props = {
  /** The lobby's active screen. */
  routeName: string;
  /** The coins of the timed bonus are landing. */
  isCoinsGlowAnimationVisible?: boolean;
};

/** The top bar of every lobby screen: the player's balances and level, and the shop and settings buttons. */
export const NavigationBar = ({ routeName, isCoinsGlowAnimationVisible }: Props) => {
  const theme = useThemeContext().NavigationBar;
  const coins = useAppSelector(({ coin }) => wholeNumber(coin.value, 0));
  const points = useAppSelector(({ loyalty }) => wholeNumber(loyalty.value, 0));
  // Decides whether the tier card is drawn, and is handed to the missions display as well.
  const hasCard = useAppSelector(({ properties }) => Boolean(properties.data.showLinkLoyaltyCardSetting));
  // During a tutorial the whole bar ignores touches. Otherwise `box-none` lets its buttons react
  // while touches on the empty space between them reach the screen below.
  const isBlocked = useAppSelector(({ tutorial }) => tutorial.activeTutorial);
  // Mission progress needs room, so the loyalty display then shrinks from `wp(18)` to its icon
  // alone at `wp(4.4)`.
  const hasMission = useHasMissionsProgress();
  const bar = useNavigationBar(routeName);
  // The hook changes `levelBarKey` while the level bar is faded out or about to be, so the remount
  // and the new width aren't seen. Both opacities belong to the hook and must stay on the
  // wrappers, outside the keyed `LevelBar`, to survive that remount.
  const { isCoinVisible, levelBarKey, coinOpacity, levelOpacity } = useCoinsAndLevel(routeName);
  const translateY = useHiding();
  const { showModal, changeTooltipType, tooltipType, hasHomeButton } = bar;
  // What can be seen of the bar: its edge is above the picture's bottom, and some editions lift it beyond the screen's.
  const { top = 0, height: pictureHeight } = theme.TopBarImage;
  // A picture 59 high with a top of -4 gives -4 + 50 = 46. The theme must supply plain numbers
  // here: a percentage string or a missing height would turn into NaN.
  const height = Number(top) + Number(pictureHeight) * (50 / 59);

  // The Home button is rendered on every screen. Where it isn't wanted it is transparent, disabled
  // and hidden from screen readers, but it still takes up its width, so the coins and the level
  // don't shift sideways between screens.
  return (
    <Animated.View
      pointerEvents={isBlocked ? 'none' : 'box-none'}
      style={[styles.bar, theme.NavigationContainer, { transform: [{ translateY }] }]}
    >
      {!EditionPredicates.isVo && (
        <LobbyLoop>
          <LottieAnimation
            animationType={ANIMATION_TYPE.NAVIGATION_BAR_ANIMATION}
            progress={SHINE.bar}
            containerStyle={theme.NavigationBarAnimation}
            animationStyle={styles.shine}
          />
        </LobbyLoop>
      )}
      <Picture source={backing} style={[styles.backing, theme.TopBarImage]} />

      <View style={[theme.TopBarLeft, styles.group, { height }]}>
        <Pressable
          role="button"
          aria-label="Home"
          aria-hidden={!hasHomeButton}
          disabled={!hasHomeButton}
          onPress={bar.goHome}
          style={dimWhenPressed([styles.home, !hasHomeButton && styles.unseen])}
        >
          <Picture source={homeButton} style={styles.fill} />
        </Pressable>
        {isCoinVisible && (
          <Animated.View style={[styles.coins, { opacity: coinOpacity }]}>
            <CurrencyDisplay
              label="Coins"
              value={coins}
              source={coinIcon}
              iconStyle={theme.CoinIcon}
              currencyType={TooltipTypes.COINS}
              onClick={() => showModal(Routes.Shop)}
              shouldRunAnimation={isCoinsGlowAnimationVisible}
              changeTooltipType={changeTooltipType}
              tooltipStyle={styles.coinsTooltip}
            />
          </Animated.View>
        )}
        <Animated.View style={[styles.level, isCoinVisible ? styles.short : styles.long, { opacity: levelOpacity }]}>
          <LevelBar key={levelBarKey} {...{ isCoinVisible, tooltipType, changeTooltipType }} />
        </Animated.View>
      </View>

      <BuyButton showModal={showModal} />

      <View style={[theme.TopBarRight, styles.group, styles.right, { height }]}>
        <View style={hasMission ? styles.loyaltyAlone : styles.loyalty}>
          <CurrencyDisplay
            label="Loyalty points"
            value={points}
            source={loyaltyIcon}
            iconStyle={hasMission ? styles.loyaltyIconAlone : [theme.LoyaltyIcon, styles.loyaltyIcon]}
            imageOnly={hasMission}
            currencyType={TooltipTypes.LOYALTY}
            onClick={bar.openRewardCenter}
            enableOnClick
            changeTooltipType={changeTooltipType}
            tooltipStyle={styles.loyaltyTooltip}
          />
        </View>
        {hasMission && (
          <MissionsProgress showLinkLoyaltyCardSetting={hasCard} isMissionsScreen={routeName === Routes.Missions} />
        )}
        {hasCard && (
          <View style={styles.tier}>
            <Tier tooltipType={tooltipType} changeTooltipType={changeTooltipType} />
          </View>
        )}
        <View style={[theme.TopBarSettings, styles.settings]}>
          <Pressable
            role="button"
            aria-label="Settings"
            testID={TestIds.NAVIGATION_BAR_MENU_BUTTON}
            onPress={bar.openSettings}
            style={dimWhenPressed(styles.menu)}
          >
            <Picture source={menuButton} style={styles.fill} />
          </Pressable>
        </View>
      </View>
    </Animated.View>
  );
};

/**
 * In a style array the later entry wins: the theme can override `bar` and `backing`, while `group`
 * and the computed height override the theme's left and right containers. The widths of the left
 * half belong together. Coins, gap and short bar take 13.4 + 2.4 + 13.8 = 29.6, close to the 29.2
 * of the long bar that replaces them, so changing one calls for changing the others.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0 },
  backing: { position: 'absolute', top: 0, left: 0 },
  shine: { height: wp(6) },
  home: { width: wp(3.9), height: wp(3.9), marginLeft: wp(0.6) },
  unseen: { opacity: 0 },
  fill: { width: '100%', height: '100%' },
  coins: { width: wp(13.4), marginLeft: wp(2.4) },
  level: { marginLeft: wp(2.4) },
  short: { width: wp(13.8) },
  long: { width: wp(29.2) },
  /** Some editions centre the bar's content in a container that is higher than its picture. */
  group: { alignSelf: 'flex-start' },
  right: { justifyContent: 'space-evenly' },
  loyalty: { width: wp(18), marginLeft: wp(1.5) },
  loyaltyAlone: { width: wp(4.4) },
  loyaltyIconAlone: { width: wp(4.4), height: wp(4.4) },
  tier: { width: wp(7), height: '85%' },
  /** In the browser `flex: 0` is a width of 0, and the button would reach the screen's edge. */
  settings: { flex: 0, minWidth: wp(5.2) },
  /** Centred on its bar, which is half as high. */
  loyaltyIcon: { height: wp(7), top: -wp(1.75) },
  menu: { width: wp(5.2), height: wp(3.9) },
  /** Below their displays, offset by the height of their arrows. */
  coinsTooltip: { top: wp(4.8) + 22, left: wp(1.2), width: wp(24.8), height: rf(46) },
  loyaltyTooltip: { top: wp(4.8) + 22, right: wp(16), width: rf(140), height: rf(46) },
});
