/*
 * Reads the game from the route and shows the loader until `useLaunch` lets the game itself be
 * rendered.
 */
import { useRoute } from '@react-navigation/native';
import { BOOLEANS } from '#/shared/constants';
import { QueryParams } from '#/shared/queryParams';
import { GameLoader } from './GameLoader';
import { GameProvider } from './GameProvider';
import { useGameVisit } from './useGameVisit';
import { useLaunch } from './useLaunch';

const { PARAM_GAME_ID, PARAM_CHEAT_MENU } = QueryParams;

type Props = { gameId: string; isFromCheatMenu: boolean };

const Launch = ({ gameId, isFromCheatMenu }: Props) =>
  useLaunch(gameId, isFromCheatMenu) ? <GameProvider gameId={gameId} /> : <GameLoader gameId={gameId} />;

/** The screen of a game, named by the route's `gid`. */
export const GameLauncher = () => {
  const params = (useRoute().params ?? {}) as Record<string, string | number | undefined>;
  // A missing or empty id becomes '0', and a number becomes a string, since ids are compared
  // strictly.
  const gameId = String(params[PARAM_GAME_ID] || '0');
  useGameVisit();
  // The key remounts `Launch` when the id changes, so no launch state passes from one game to the
  // next.
  return <Launch key={gameId} gameId={gameId} isFromCheatMenu={params[PARAM_CHEAT_MENU] === BOOLEANS.YES} />;
};
