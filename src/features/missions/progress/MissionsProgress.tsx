/*
 * Draws a pressable mission bar with a countdown, from the missions state, the theme and the asset
 * map. useMissionsProgress supplies two percentages: the client's one fills the bar, while the
 * server's one decides whether the bar invites the player to collect. The server's one also goes
 * to useMissionsTooltips, which returns the press handler. The flag isCollect switches the label,
 * colours, text style and rim together, so they cannot disagree.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { TimeRemainingText } from '#/components/countdown/TimeRemainingText';
import { Picture } from '#/components/image/Picture';
import { Bar } from '#/components/progress/Bar';
import { useMissionsAssets } from '#/features/missions/useMissionsAssets';
import { getText } from '#/services/texts/getText';
import { counterTypes, normalizeTimestamp } from '#/shared/countdown';
import { wholePercent } from '#/shared/missionCounters';
import { useAppSelector } from '#/state/store';
import { androidIos, tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { barColours, COLLECT_GREEN } from './barColours';
import { useMissionsProgress } from './useMissionsProgress';
import { useMissionsTooltips } from './useMissionsTooltips';

type Props = {
  /** The top bar also shows the loyalty card, which leaves less room. */
  showLinkLoyaltyCardSetting: boolean;
  /**
   * On the missions screen the bar keeps showing its percentage at 100 instead of the collect
   * label.
   */
  isMissionsScreen: boolean;
};

/** The current mission's progress and countdown in the top bar. */
export const MissionsProgress = ({ showLinkLoyaltyCardSetting: hasCard, isMissionsScreen }: Props) => {
  const theme = useThemeContext().MissionsProgress;
  const assets = useMissionsAssets();
  const { missionId, endTimestamp } = useAppSelector(({ missions }) => missions.currentMission);
  const { clientProgress, serverProgress } = useMissionsProgress();
  const onPress = useMissionsTooltips(serverProgress);

  // Depends on the server's progress alone: a client count that runs ahead must not offer a reward
  // early.
  const isCollect = serverProgress === 100 && !isMissionsScreen;
  // The label and the fill share this number, so the text matches the bar.
  const percent = wholePercent(clientProgress);
  const label = isCollect ? getText('COLLECT_BUTTON') : `${percent}%`;
  // The card narrows only the second choice, from rf(120) to rf(110). The first is capped per
  // platform: if wp(16) is 205, the cap of 220 leaves 205 and the cap of 190 gives 190.
  const width = tabletPhone(Math.min(androidIos(220, 190), wp(16)), rf(hasCard ? 110 : 120));

  // The rim precedes the bar so that it is painted beneath it. The key on the countdown remounts
  // it for a new mission, so no state of the previous countdown carries over. A missing end time
  // is passed on as 0.
  return (
    <Pressable
      role="button"
      aria-label={`Mission: ${label}`}
      onPress={onPress}
      style={dimWhenPressed([styles.area, theme.MainContainer, { width }])}
    >
      <View style={[{ width: width * 0.88 }, hasCard ? theme.MissionWrapper : theme.MissionWrapperWithoutCard]}>
        <View style={[styles.rim, isCollect && styles.collectRim]} />
        <Bar
          progress={isCollect ? undefined : percent}
          label={label}
          showProgress={!isCollect}
          showPercentage={!isCollect}
          barIcon={assets.TOP_BAR_ICON}
          barIconStyle={styles.icon}
          barTextStyle={isCollect ? theme.CollectTextBar : theme.ProgressTextBar}
          {...barColours(isCollect)}
          shineEffect
        />
        <View style={[styles.timer, theme.TimeBar]}>
          <Picture source={assets.TOP_BAR_TIMER} style={StyleSheet.absoluteFill} />
          <TimeRemainingText
            key={missionId}
            counterType={counterTypes.MISSION_CARD}
            until={normalizeTimestamp(endTimestamp ?? 0)}
            style={hasCard ? theme.TimeText : theme.TimeTextWithoutCard}
            inNavBar
          />
        </View>
      </View>
    </Pressable>
  );
};

/**
 * How far the rim sticks out on each side. It must stand above the styles, which read it while the
 * module loads.
 */
const RIM = wp(0.22);

/**
 * The collect border is half as wide as the rim's overhang and is drawn inside the rim's edge, so
 * the inner half of the overhang stays dark.
 */
const styles = StyleSheet.create({
  /** Room above for the theme, which lifts the bar so that the countdown fits under it. */
  area: { alignSelf: 'stretch', paddingTop: wp(tabletPhone(1.5, 2)) },
  rim: {
    position: 'absolute',
    top: -RIM,
    right: -RIM,
    bottom: -RIM,
    left: -RIM,
    borderRadius: wp(6),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  collectRim: { borderWidth: RIM / 2, borderColor: COLLECT_GREEN },
  icon: { top: -wp(0.5), width: wp(4.5), height: wp(4.5) },
  timer: {
    position: 'absolute',
    right: 0,
    left: wp(2.2),
    height: tabletPhone(26, 18),
    marginTop: wp(3.2) - tabletPhone(30, 21),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
