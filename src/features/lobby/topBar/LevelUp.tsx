import { useEffect, useState } from 'react';
import type { TooltipDetails } from '#/components/tooltip/types';
import { SoundManager } from '#/services/audio/soundManager';
import { getText } from '#/services/texts/getText';
import { truncateFormat } from '#/shared/numberFormat';
import { shouldShowTooltip, tooltipDetails } from '#/state/featureRecords';
import type { RootState } from '#/state/slices';
import { store, useAppSelector } from '#/state/store';
import { newGameTooltip } from './newGameTooltip';
import { RewardTooltip } from './RewardTooltip';

const REWARD_MS = 3000;
const GAME_MS = 6000;
/** The duration of a tooltip's slide-out. */
const SLIDE_MS = 600;

const selectUnlockedGame = ({ slotGames: { gameList }, levelInfo }: RootState) =>
  gameList[0]?.games?.find(({ UNLOCK_LEVEL, IS_HIDDEN }) => !IS_HIDDEN && Number(UNLOCK_LEVEL) === levelInfo.level);

/** Shows the tooltip about the unlocked game, and returns the functions that dismiss it. */
const showGameTooltip = () => {
  const game = selectUnlockedGame(store.getState());
  let record: TooltipDetails | undefined;
  const put = (next: TooltipDetails) => {
    record = next;
    store.dispatch(tooltipDetails(next));
  };
  /** Another tooltip that has replaced this one is left alone. */
  const isShown = () => record !== undefined && store.getState().tooltip.tooltipDetails.tooltipDetails === record;
  if (game) {
    put(newGameTooltip(game));
    store.dispatch(shouldShowTooltip(true));
  }
  return {
    slideOut: () => record && isShown() && put({ ...record, animationState: 'out' }),
    hide: () => isShown() && store.dispatch(shouldShowTooltip(false)),
  };
};

/** The level-up tooltips: first the level's rewards, then the game that it unlocks. */
export const LevelUp = () => {
  const { previousLevelBonusCoins, maxBet } = useAppSelector(({ levelInfo }) => levelInfo);
  const [reward, setReward] = useState<'in' | 'out' | 'gone'>('in');
  const [opensGame] = useState(() => selectUnlockedGame(store.getState()) !== undefined);

  useEffect(() => {
    const timers: ReturnType<typeof setTimeout>[] = [];
    const after = (delay: number, step: () => void) => void timers.push(setTimeout(step, delay));
    let tooltip: ReturnType<typeof showGameTooltip> | undefined;

    after(REWARD_MS, () => setReward('out'));
    after(REWARD_MS + SLIDE_MS, () => {
      setReward('gone');
      if (!opensGame) return;
      tooltip = showGameTooltip();
      SoundManager.playSfx('lockOpen', true);
      after(GAME_MS, tooltip.slideOut);
      after(GAME_MS + SLIDE_MS, tooltip.hide);
    });
    return () => {
      for (const timer of timers) clearTimeout(timer);
      // If it only slid out, it would stay over the lobby as an invisible button.
      tooltip?.hide();
    };
  }, [opensGame]);

  if (reward === 'gone') return null;
  return (
    <RewardTooltip
      title={getText('LEVEL_UP_MESSAGE')}
      coins={truncateFormat(previousLevelBonusCoins)}
      maxBet={truncateFormat(maxBet)}
      animationState={reward}
    />
  );
};
