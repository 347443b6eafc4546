/*
 * Chooses the pictures and texts of a card from its mission. Grand missions have a fixed set,
 * whatever their status; for others the status picks the colours, the counter picks the title, and
 * a game's icon takes precedence over the counter's picture. Both ways merge in the result of
 * `describeReward`, so the card gets one flat object.
 */
import type { PictureSource } from '#/components/image/Picture';
import { CdnImagePaths } from '#/services/assets/cdnImagePaths';
import type { AssetKey } from '#/shared/assetsKeys';
import { gameIdOf, hasGrandType, hasRunningState, hasSomeCompleteState } from '#/shared/MissionHelpers';
import {
  MISSIONS_COUNTER as COUNTER,
  MISSIONS_REWARD_BUNDLE_TYPE,
  type MissionCounterType,
} from '#/shared/MissionsConstants';
import type { Mission, MissionCounter } from '#/shared/missionTypes';
import type { AssetsMap } from '#/state/assetsPackage';
import { describeReward, type RewardLook } from './describeReward';

type PictureName = 'GrandPrizeCard' | 'BackgroundCard' | 'FrameCard' | 'BottomCard' | 'Image' | 'Text';
export type CardLook = RewardLook & Partial<Record<PictureName, PictureSource>> & { Description?: string };

/**
 * Holds keys instead of pictures, because the assets map is known only when a card is drawn.
 */
type Subject = { image: AssetKey; title: AssetKey };
const SPIN: Subject = { image: 'FREE_SPINS_IMAGE', title: 'SPIN_TEXT' };
/**
 * WIN_TEXT names a title picture here, whereas `describeReward` looks up a text under the same
 * key.
 */
const WIN: Subject = { image: 'COIN_IMAGE', title: 'WIN_TEXT' };
const COLLECT: Subject = { image: 'COLLECT_BONUS_IMAGE', title: 'COLLECT_BONUS_TEXT' };

/** The server may count what this version does not know. Such a card has no title. */
const SUBJECTS: Partial<Record<string, Subject>> = {
  [COUNTER.SPIN_X_TIMES]: SPIN,
  [COUNTER.SPIN_X_TIMES_Y_GAMES]: SPIN,
  [COUNTER.WIN_X_TIMES]: WIN,
  [COUNTER.WIN_X_TIMES_Y_GAMES]: WIN,
  [COUNTER.WIN_X_AMOUNT]: WIN,
  [COUNTER.WIN_X_AMOUNT_Y_GAMES]: WIN,
  [COUNTER.WAGE_X_AMOUNT]: { image: 'COIN_IMAGE', title: 'BET_TEXT' },
  [COUNTER.COLLECT_BONUS_X_TIMES]: COLLECT,
  [COUNTER.COMPLETE_MISSION_X_TIMES]: COLLECT,
} satisfies Record<MissionCounterType, Subject>;

/**
 * Once the goal is reached there is nothing left to ask of the player, so the text is dropped.
 */
const generateDescription = (state: string, { goalMessage }: MissionCounter) =>
  hasSomeCompleteState(state) ? undefined : goalMessage;

/**
 * The reward is spread first so that COINS replaces the bundle type it carries. Unlike other
 * cards, this one keeps its goal text after completion and has no `Text` picture.
 */
const grandLook = ({ counter, reward }: Mission, assets: AssetsMap): CardLook => ({
  GrandPrizeCard: assets.GRAND_PRIZE,
  BackgroundCard: assets.CARD_PURPLE,
  FrameCard: assets.CARD_PURPLE_FRAME,
  BottomCard: assets.CARD_ORANGE,
  Image: assets.GRAND_PRIZE_IMAGE,
  ...describeReward({ ...reward, rewardBundleType: MISSIONS_REWARD_BUNDLE_TYPE.COINS }),
  Description: counter.goalMessage,
});

/** The pictures and texts of a mission's card. */
export const generateMissionCardDataRendering = (mission: Mission, assets: AssetsMap): CardLook => {
  const { missionType, missionStatus, counter, reward } = mission;
  if (hasGrandType(missionType)) return grandLook(mission, assets);

  const isRunning = hasRunningState(missionStatus);
  // Undefined for an unknown counter; the guards below then leave out the title, and the picture
  // too unless there is a game.
  const subject = SUBJECTS[counter.counterType];
  // `pictureFrameOf` makes the same test, so the icon and the box it sits in agree.
  const gameId = gameIdOf(mission);
  return {
    BackgroundCard: isRunning ? assets.CARD_BLUE : assets.CARD_PURPLE,
    FrameCard: isRunning ? assets.CARD_BLUE_FRAME : assets.CARD_PURPLE_FRAME,
    BottomCard: hasSomeCompleteState(missionStatus) ? assets.CARD_GREEN : assets.CARD_ORANGE,
    Image:
      gameId === undefined
        ? subject && assets[subject.image]
        : { uri: `${CdnImagePaths.SLOT_ICON_MOBILE}${gameId}.png` },
    Text: subject && assets[subject.title],
    ...describeReward(reward),
    Description: generateDescription(missionStatus, counter),
  };
};
