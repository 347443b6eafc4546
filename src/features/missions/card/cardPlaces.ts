import { StyleSheet, type ViewStyle } from 'react-native';
import { gameIdOf } from '#/shared/MissionHelpers';
import { MISSIONS_COUNTER } from '#/shared/MissionsConstants';
import type { Mission } from '#/shared/missionTypes';
import { tabletPhone } from '#/theme/deviceChoice';
import { topBarHeight } from '#/theme/lobbyMetrics';
import { hp, wp } from '#/theme/responsiveSize';

export const cardWidth = hp(43.3);
export const rowPadding = wp(tabletPhone(5.5, 7));
const grandMargin = hp(1);
const overlap = hp(1.9);

const part = { position: 'absolute', alignSelf: 'center' } as const;

/** Positions of a card's parts. Percentages are of its press area. */
export const cardPlaces = StyleSheet.create({
  card: { width: cardWidth, height: hp(83), marginRight: -overlap, justifyContent: 'center' },
  grandCard: { marginLeft: grandMargin, marginRight: grandMargin },
  pressArea: { height: '90%' },
  grandFrame: { ...part, top: -3, width: '104%', height: hp(80.8) },
  background: { ...part, top: '11.5%', width: '92%', height: '80%' },
  frame: { ...part, top: '8.5%', width: '95%', height: '80%' },
  countdown: { ...part, top: '10%', height: '8.4%', justifyContent: 'center' },
  picture: { ...part, top: '7%', width: '80%', height: '81%' },
  title: { ...part, top: '45%', width: '120%', height: '26%' },
  /** A two-line title starts higher, to stay clear of the play button. */
  twoLineTitle: { top: '40%' },
  textBoxShadow: { ...part, bottom: 0, width: '91.8%', height: '20.5%' },
  textBox: { ...part, bottom: '-3.5%', width: '91.8%', height: '22.8%' },
  text: { ...part, bottom: '-2%', width: cardWidth * 0.8, height: '13.5%', justifyContent: 'center' },
  /** The hint on a locked card needs four lines. */
  expandedTextBox: { height: '37%' },
  expandedText: { bottom: '-1%', height: '22%' },
  coins: { top: '62%' },
});

/** The press area of a card on the screen, while the row is not scrolled. The first card is the grand mission's. */
export const cardOnScreen = (index: number) => {
  const height = hp(83 * 0.9);
  const first = rowPadding + grandMargin;
  const left = index === 0 ? first : first + cardWidth + grandMargin + (index - 1) * (cardWidth - overlap);
  return { left, top: (topBarHeight + hp(100) - height) / 2, width: cardWidth, height };
};

const frame = (top: number, height: number): ViewStyle => ({
  position: 'absolute',
  top: `${top}%`,
  width: '100%',
  height: `${height}%`,
});

/** High enough for the title to cover the name on the icon. */
const WITH_GAME = frame(18.5, 52);
const COINS = frame(24, 45);
const PICTURE_FRAMES: Partial<Record<string, ViewStyle>> = {
  [MISSIONS_COUNTER.COMPLETE_MISSION_X_TIMES]: frame(16.5, 61),
  [MISSIONS_COUNTER.SPIN_X_TIMES]: frame(20, 40),
  [MISSIONS_COUNTER.COLLECT_BONUS_X_TIMES]: frame(15.5, 40),
};

/** The box of a mission's picture. */
export const pictureFrameOf = (mission: Mission) =>
  gameIdOf(mission) === undefined ? (PICTURE_FRAMES[mission.counter.counterType] ?? COINS) : WITH_GAME;
