/*
 * Maps each action type to the function that carries the command out. The runner awaits that
 * function and counts the command as running until it settles. The badge and wallet handlers clear
 * their command themselves, while the game and events tutorials only set state or navigate and
 * leave it queued.
 */
import { startMissionsTutorial } from '#/features/actionCommands/missionsTutorial/tutorialState';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { FTUE_STEPS_KEYS } from '#/shared/constants';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { wholeNumber } from '#/shared/wholeNumber';
import { type ActionCommand, clearActionCommand } from '#/state/actionCommands';
import { setCoin, setLoyalty } from '#/state/balances';
import { setRewardCenterNotification } from '#/state/featureRecords';
import { setFtueGameId, setFtueState, setOnboardingFtueStep } from '#/state/onboarding';
import { perPlayer, watchPlayer } from '#/state/perPlayer';
import { setLevel, setXp } from '#/state/progression';
import { store } from '#/state/store';
import { runModal } from './runModal';
import { runTooltip } from './runTooltip';

/** Resolves when the command's popup, tooltip or timer is over. A tutorial resolves as soon as it has started. */
type Handler = (command: ActionCommand) => void | Promise<void>;

const BADGE_MS = 3000;

/**
 * The flag and the game's id go in before the step, so that whatever reacts to the step already
 * finds its game in the store.
 */
const startGameTutorial: Handler = ({ gameTutorial }) => {
  store.dispatch(setFtueState(true));
  store.dispatch(setFtueGameId(String(gameTutorial?.gameId)));
  // Setting the step again would clear the highlight.
  if (store.getState().currentOnboarding.ftueStep !== FTUE_STEPS_KEYS.HIGHLIGHT_A_GAME)
    store.dispatch(setOnboardingFtueStep(FTUE_STEPS_KEYS.HIGHLIGHT_A_GAME));
};

/** The parameter that shows the events tutorial. Removed at sign-out, or the next player would get the tutorial. */
const eventsTutorialParams = perPlayer(
  () => ({ [QueryParams.PARAM_SWEEPSTAKE_TUTORIAL]: true }),
  () => queryParamProxy.setQueryParams({ [QueryParams.PARAM_SWEEPSTAKE_TUTORIAL]: undefined }),
);

const startEventsTutorial: Handler = () =>
  queryParamProxy.navigate(NavigationService, Routes.Events, eventsTutorialParams());

/**
 * The watch is taken before the wait, so it stands for the player who got the badge. If that
 * player leaves within the three seconds, the command is not cleared.
 */
const showRewardsBadge: Handler = async (command) => {
  const isStillHere = watchPlayer();
  store.dispatch(setRewardCenterNotification(command.payload?.newOffersCount ?? null));
  await new Promise((resolve) => setTimeout(resolve, BADGE_MS));
  if (isStillHere()) store.dispatch(clearActionCommand(command));
};

/** A missing or non-numeric value is left as it is in the store. */
const syncWallet: Handler = (command) => {
  // The checks are against undefined, not for truth, so that a 0 gets through: a payload of `{
  // level: 0, xp: 20 }` sets both and leaves coins and loyalty alone.
  const { coins, level, loyalty, xp } = command.payload ?? {};
  const [wholeCoins, wholeLoyalty] = [wholeNumber(coins, undefined), wholeNumber(loyalty, undefined)];
  if (wholeCoins !== undefined) store.dispatch(setCoin(wholeCoins));
  if (level !== undefined) store.dispatch(setLevel(level));
  if (wholeLoyalty !== undefined) store.dispatch(setLoyalty(wholeLoyalty));
  if (xp !== undefined) store.dispatch(setXp(xp));
  store.dispatch(clearActionCommand(command));
};

/**
 * With string keys, an action type that has no entry gives undefined at run time although the type
 * promises a handler. Callers need `?.`.
 */
export const commandHandlers: Record<string, Handler> = {
  DISPLAY_MODAL: runModal,
  DISPLAY_TOOLTIP: runTooltip,
  DISPLAY_GAME_TUTORIAL: startGameTutorial,
  DISPLAY_MISSIONS_TUTORIAL: startMissionsTutorial,
  DISPLAY_EVENTS_TUTORIAL: startEventsTutorial,
  NOTIFICATION: showRewardsBadge,
  SYNC_PLAYER_WALLET: syncWallet,
};
