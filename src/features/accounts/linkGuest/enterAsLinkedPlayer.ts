import type { AuthType } from '#/features/accounts/authTypes';
import { IS_IOS } from '#/platform/device/platformChecks';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { changeStoredCredential } from '#/services/session/storedCredential';
import { casinoIdStatus } from '#/shared/constants';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { clearActionCommand, findCommand } from '#/state/actionCommands';
import { LONG_AGO, setLastInitApp } from '#/state/load';
import { watchPlayer } from '#/state/perPlayer';
import { setCasinoIdStatus } from '#/state/playerInfo';
import { setAuthorized, setLastLoginInfo } from '#/state/session';
import { store } from '#/state/store';

/** Clears the "save your progress" command, which linking has made obsolete. */
const checkToClearUpgradeActionCommands = () => {
  const command = findCommand(store.getState(), 'SAVE_YOUR_PROGRESS');
  if (command) store.dispatch(clearActionCommand(command));
};

/**
 * Updates the app's state after the server has linked the guest account. Re-enters the lobby if the player still waits
 * for it, and may not be in a game by now.
 */
export const enterAsLinkedPlayer = async (loginMethod: AuthType, isAwaited: () => boolean) => {
  const { dispatch } = store;
  const isStillHere = watchPlayer();
  const lastLogin = { ...store.getState().token.lastLoginInfo, loginMethod, linkingTo: undefined };
  if (IS_IOS) {
    try {
      await changeStoredCredential((stored) => ({ ...stored, ...lastLogin }));
    } catch (failure) {
      // Only logged: the account is already linked.
      handleQueryLoggerEvents(failure);
    }
    if (!isStillHere()) return;
  }
  // Asked first: the buttons disappear with the guest.
  const opensLobby = isAwaited();
  checkToClearUpgradeActionCommands();
  dispatch(setAuthorized(true));
  if (opensLobby) queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: undefined });
  dispatch(setLastLoginInfo(lastLogin));
  // Until the next start data tell the member's own. A guest with a card stays verified.
  if (store.getState().playerInfo.casinoIdStatus === casinoIdStatus.GUEST)
    dispatch(setCasinoIdStatus(casinoIdStatus.UNVERIFIED));
  // Forces a refetch: the cached start data are still the guest's.
  dispatch(setLastInitApp(LONG_AGO));
  // The start screen redirects a signed-in player to the lobby.
  if (opensLobby) NavigationService.navigate(Routes.Start);
};
