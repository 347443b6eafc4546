import { SoundManager } from '#/services/audio/soundManager';
import { entryNameOf, gameFiles, isOnDemand, isPreinstalled } from '#/services/gameFiles/gameFiles';
import { DynamicAction, DynamicActionKey } from '#/services/navigation/dynamicAction';
import { NavigationService } from '#/services/navigation/navigationService';
import { removeDownloadedGame } from '#/state/gameDownload';
import { type GameItem, setGameProvider } from '#/state/games';
import { store } from '#/state/store';

const open = ({ GAME_ID, PROVIDER, SNEAK_PEEK_END_DATE: end }: GameItem) => {
  store.dispatch(setGameProvider(PROVIDER ?? ''));
  if (!GAME_ID) return;
  const action = end
    ? `${DynamicActionKey.SNEAK_PEEK}:${GAME_ID},${end}`
    : `${DynamicActionKey.LAUNCH_GAME}:${GAME_ID}`;
  void DynamicAction.getActionCallback(action, NavigationService)();
};

/** Handles a press on a game. An on-demand game is downloaded by the first press, and opened by the next. */
export const pressGame = async (game: GameItem, onTurn: () => void) => {
  SoundManager.onClick();
  const { GAME_ID: id, PROVIDER: provider } = game;
  if (isOnDemand(game)) {
    if (store.getState().gameDownload.isDownloading && !isPreinstalled(id)) return;
    onTurn();
    if (!gameFiles.verifyDownloadedGame(id)) {
      await gameFiles.downloadOdrResource(id, provider ?? '');
      return;
    }
    // The game opens even if its files are missing: the launcher downloads them again.
    if (!(await gameFiles.getPathIsAvailable(id, entryNameOf(provider)))) store.dispatch(removeDownloadedGame(id));
  } else onTurn();
  open(game);
};
