import type { Stereo } from './core/signal';
import { coinsEnd, coinsWithBell } from './effects/coins';
import { alert, bet, click, reversed, swish } from './effects/interface';
import { ambient, crowd } from './effects/places';
import { nearWin, reelSpin, reelStop } from './effects/reels';
import { bonus, featureComplete, freeGames, unlocked, winBig, winCount, winSmall } from './effects/rewards';
import { lobby } from './music/lobby';
import { reels } from './music/reels';

export type Sound = {
  make: () => Stereo;
  loop?: boolean;
  /** Loudness in LUFS: of the whole for loops, of the loudest moment for effects. */
  level: number;
  kilobits?: number;
  /** For the demo games of the local back-end, not for the app. */
  isForGames?: boolean;
};

export const SOUNDS: Record<string, Sound> = {
  MUS_LoobyMusic_NWQames_Loop: { make: lobby, loop: true, level: -20, kilobits: 112 },
  ambient: { make: ambient, loop: true, level: -25, kilobits: 80 },
  SFX_Crowd_Chatter: { make: crowd, loop: true, level: -25, kilobits: 80 },

  SFX_Button_Click_2: { make: click, level: -29 },
  button_bet: { make: bet, level: -26, isForGames: true },
  SFX_SwishIn_1_soft: { make: swish, level: -28 },
  SFX_SwishIn_1_soft_reversed: { make: () => reversed(swish()), level: -28 },
  alert: { make: alert, level: -22 },

  SFX_CoinWithBell_Loop_1a: { make: coinsWithBell, level: -22 },
  SFX_CoinWithBell_Terminator_1a: { make: coinsEnd, level: -22 },
  SFX_Feature_Complete: { make: featureComplete, level: -20 },
  SFX_New_Game_Unlocked_2: { make: unlocked, level: -20 },
  bonus_large: { make: bonus, level: -18 },

  game_music: { make: reels, loop: true, level: -25, kilobits: 80, isForGames: true },
  reel_spin: { make: reelSpin, loop: true, level: -26, kilobits: 96, isForGames: true },
  reel_stop: { make: reelStop, level: -24, isForGames: true },
  near_win: { make: nearWin, level: -21, isForGames: true },
  win_small: { make: winSmall, level: -20, isForGames: true },
  win_big: { make: winBig, level: -17, isForGames: true },
  win_count: { make: winCount, loop: true, level: -25, kilobits: 96, isForGames: true },
  free_games: { make: freeGames, level: -19, isForGames: true },
};
