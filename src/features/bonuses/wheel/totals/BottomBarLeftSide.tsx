/*
 * Draws the left half of the wheel's bottom bar as a row of columns, each with an icon, an amount
 * and a title, and plus signs between them. The amounts come from the wheel data handed in, while
 * the store decides whether a third column for the loyalty tier joins the first two. Each column
 * is scaled by its own animated value from the caller's `scales`, so the timing stays out of this
 * component. Before the data arrives, the icons and titles are already drawn.
 */
import { Animated, type StyleProp, StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import type { DailyWheelData } from '#/features/bonuses/wheel/dailyWheelData';
import { useWheelAssets } from '#/features/bonuses/wheel/useWheelAssets';
import { getText } from '#/services/texts/getText';
import { casinoIdStatus } from '#/shared/constants';
import { useAppSelector } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp, responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import type { TextLook } from '#/theme/themeStyles';
import { Plus } from './Plus';
import type { ResultScales } from './useResultScales';

type ItemProps = {
  icon: PictureSource;
  /**
   * An undefined, null or empty value leaves out the amount's line, and the title moves up under
   * the icon. The text "0" is not empty and is drawn.
   */
  value?: string | null;
  title: string;
  titleStyle: StyleProp<TextLook>;
  scale: Animated.Value;
};

const Item = ({ icon, value, title, titleStyle, scale }: ItemProps) => (
  <Animated.View style={[styles.item, { transform: [{ scale }] }]}>
    <Picture source={icon} style={styles.icon} />
    {Boolean(value) && (
      <RichText weight={700} style={styles.value}>
        {value}
      </RichText>
    )}
    <RichText weight={600} style={[styles.title, titleStyle]}>
      {title}
    </RichText>
  </Animated.View>
);

/** The picture of the casino's card, for those who hold one. */
const useCardAddress = () =>
  useAppSelector(({ app, playerInfo, properties: { data } }) =>
    data.dailyWheelCard && playerInfo.casinoIdStatus === casinoIdStatus.PHYSICALLY_VERIFIED
      ? `${app.assetsUrls.ImagesCdnBaseUrl}/${data.dailyWheelCard}`
      : undefined,
  );

/** Wheel bonus plus daily bonus, plus the tier's boost where the casino has a loyalty card. */
export const BottomBarLeftSide = ({ data, scales }: { data?: DailyWheelData; scales: ResultScales }) => {
  const theme = useThemeContext().DailySpin;
  const assets = useWheelAssets();
  const hasCards = useAppSelector(({ properties }) => Boolean(properties.data.showLinkLoyaltyCardSetting));
  const cardAddress = useCardAddress();
  // Only the exact tier 'Unlinked' counts as not linked. While `data` is undefined the comparison
  // is also true, so the third column then shows "0%" under the normal tier title.
  const linkedAccount = data?.bonusInfo.CURRENT_MEMBER_TIER !== 'Unlinked';
  const titleStyle = hasCards ? theme.BottomBarLeftItemTitlesWithCard : theme.BottomBarLeftItemTitles;
  return (
    <View style={styles.side}>
      <Item
        icon={assets.DAILY_SPIN_WHEEL_ICON}
        value={data?.wheelBonus}
        title={getText('WHEEL_BONUS')}
        titleStyle={titleStyle}
        scale={scales.wheel}
      />
      <Plus />
      <Item
        icon={assets.DAILY_SPIN_CALENDAR_ICON}
        value={data?.dailyBonus}
        title={getText('DAILY_BONUS')}
        titleStyle={titleStyle}
        scale={scales.daily}
      />
      {hasCards && (
        <>
          <Plus />
          <Item
            icon={cardAddress ? { uri: cardAddress } : assets.DAILY_SPIN_CARDS_ICON}
            value={linkedAccount ? `${data?.currentTierBonus ?? 0}%` : undefined}
            title={getText(linkedAccount ? 'TIER_BONUS' : 'TIER_BONUS_NOT_LINKED')}
            titleStyle={titleStyle}
            scale={scales.tier}
          />
        </>
      )}
    </View>
  );
};

/**
 * Columns share the row equally through `flex: 1`, whether there are two or three. The icon's 80 %
 * is measured against its column, so a third column narrows all the icons.
 */
const styles = StyleSheet.create({
  side: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: rf(6),
  },
  item: { flex: 1, alignItems: 'center' },
  icon: { width: '80%', height: tabletPhone(hp(9), 40) },
  value: { fontSize: rf(13), lineHeight: rf(16) },
  title: { lineHeight: rf(12), textAlign: 'center' },
});
