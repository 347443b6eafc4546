/*
 * Draws the strip across the lower part of a card, with content that follows the mission's status.
 * A running mission gets a base, a fill with its label and a shadow, a ready one swaps these for
 * the play picture, and a locked one has the lock over base and shadow. The pieces are absolutely
 * placed siblings, so their order in the markup is their stacking order.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { wholePercent } from '#/shared/missionCounters';
import {
  hasExplorerType,
  hasGrandType,
  hasReadyState,
  hasRunningState,
  hasSomeCompleteState,
} from '#/shared/MissionHelpers';
import { MISSIONS_STATES } from '#/shared/MissionsConstants';
import type { Mission } from '#/shared/missionTypes';
import type { AssetsMap } from '#/state/assetsPackage';
import { useAppSelector } from '#/state/store';
import { hp, responsiveFontSize as rf } from '#/theme/responsiveSize';
import { ShimmerAnimation } from './ShimmerAnimation';

type Props = { mission: Mission; missionsAssets: AssetsMap };

/** The two caps of the fill take this share of the row. */
const CAPS_PERCENT = 15;

/**
 * Used for missions that are not ready. The complete states are tested first, because their
 * collect button is the same for both kinds of mission. A locked mission that is not of the
 * explorer type gets undefined, which leaves its base without a picture.
 */
const baseOf = ({ missionStatus, missionType }: Mission, assets: AssetsMap) => {
  const isExplorer = hasExplorerType(missionType);
  if (hasSomeCompleteState(missionStatus)) return assets.BAR_COLLECT_BUTTON;
  if (hasRunningState(missionStatus)) return isExplorer ? assets.BAR_BASE_BLUE : assets.BAR_BASE_PURPLE;
  return isExplorer ? assets.BAR_BASE_PURPLE : undefined;
};

const Fill = ({ mission: { missionId, missionType, counter }, missionsAssets: assets }: Props) => {
  // The current mission has a progress kept on the client, which can move with the player's spins
  // before the next list arrives. Other missions have nothing fresher than their own counter.
  const progress = useAppSelector(({ missions: { currentMission } }) =>
    currentMission.missionId === missionId ? currentMission.clientProgress : counter.percentage,
  );
  // The cap keeps the three pieces of the fill within the row and the label at 100% or less.
  const percent = Math.min(wholePercent(progress), 100);
  // The caps already cover 15% of the row and the middle piece gets the rest: 60 gives 45% between
  // two caps of 7.5%, and 100 gives 85%. At 15 or less the middle has no width and just the caps
  // remain.
  const width = `${Math.max(0, percent - CAPS_PERCENT)}%` as const;
  return (
    <View style={styles.fillRow}>
      <Picture source={assets.BAR_FILL_SIDE} resizeMode="stretch" style={styles.cap} />
      <Picture source={assets.BAR_FILL} resizeMode="stretch" style={{ width }} />
      <Picture source={assets.BAR_FILL_SIDE} resizeMode="stretch" style={[styles.cap, styles.mirrored]} />
      <View style={styles.labelHolder}>
        <FontText weight={800} italic style={styles.label}>
          {hasExplorerType(missionType) ? `${percent}%` : `${counter.value}/${counter.goal}`}
        </FontText>
      </View>
    </View>
  );
};

/** A card's bar: the progress, or the lock, play or collect picture. */
export const ProgressBar = ({ mission, missionsAssets: assets }: Props) => {
  const { missionStatus, missionType } = mission;
  const isReady = hasReadyState(missionStatus);
  // A running mission gets the sweeping light, and a grand one gets it in every status.
  const isRunning = hasRunningState(missionStatus);
  return (
    <>
      {!isReady && <Picture source={baseOf(mission, assets)} resizeMode="stretch" style={styles.base} />}
      {isRunning && <Fill mission={mission} missionsAssets={assets} />}
      {!isReady && <Picture source={assets.BAR_SHADOW} resizeMode="stretch" style={styles.base} />}
      {missionStatus === MISSIONS_STATES.LOCKED && <Picture source={assets.BAR_LOCKED_ICON} style={styles.lock} />}
      {isReady && <Picture source={assets.BAR_PLAY_ICON} style={styles.play} />}
      {(isRunning || hasGrandType(missionType)) && <ShimmerAnimation source={assets.ANIMATIONS_LIGHT_SWEEP_17} />}
    </>
  );
};

const part = { position: 'absolute', alignSelf: 'center' } as const;

/**
 * The fill row is a little smaller than the base, 78% against 80% wide and hp(4.5) against hp(5)
 * high, so a rim of the base stays visible. The label's holder reaches hp(1) beyond the row at the
 * top and bottom.
 */
const styles = StyleSheet.create({
  base: { ...part, bottom: '25%', width: '80%', height: hp(5) },
  fillRow: { ...part, bottom: '25.35%', width: '78%', height: hp(4.5), flexDirection: 'row' },
  /** Overlaps its neighbours slightly, or a hairline would show between the pictures. */
  cap: { width: `${CAPS_PERCENT / 2}%`, marginHorizontal: -1 },
  mirrored: { transform: [{ scaleX: -1 }] },
  labelHolder: {
    ...StyleSheet.absoluteFill,
    top: -hp(1),
    bottom: -hp(1),
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: {
    fontSize: rf(14),
    textShadowColor: 'rgba(0, 0, 0, 0.85)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
  lock: { ...part, bottom: '18%', width: '100%', height: hp(16) },
  play: { ...part, bottom: '16%', width: '100%', height: hp(18) },
});
