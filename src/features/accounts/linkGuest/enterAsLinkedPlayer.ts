import type { AuthType } from '#/features/accounts/authTypes';
import { IS_IOS } from '#/platform/device/platformChecks';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { changeStoredCredential } from '#/services/session/storedCredential';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { clearActionCommand, findCommand } from '#/state/actionCommands';
import { LONG_AGO, setLastInitApp } from '#/state/load';
import { type LastLoginInfo, setAuthorized, setLastLoginInfo } from '#/state/session';
import { store } from '#/state/store';

/** Clears the "save your progress" command, which linking has made obsolete. */
const checkToClearUpgradeActionCommands = () => {
  const command = findCommand(store.getState(), 'SAVE_YOUR_PROGRESS');
  if (command) store.dispatch(clearActionCommand(command));
};

/** Updates the app's state after the server has linked the guest account, and re-enters the lobby. */
export const enterAsLinkedPlayer = async (lastLogin: LastLoginInfo, loginMethod: AuthType) => {
  checkToClearUpgradeActionCommands();
  store.dispatch(setAuthorized(true));
  queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: undefined });
  store.dispatch(setLastLoginInfo({ ...lastLogin, loginMethod }));
  // Forces a refetch: the cached start data are still the guest's.
  store.dispatch(setLastInitApp(LONG_AGO));
  if (IS_IOS) {
    try {
      await changeStoredCredential((stored) => ({ ...stored, ...lastLogin, loginMethod }));
    } catch (failure) {
      // Only logged: the account is already linked.
      handleQueryLoggerEvents(failure);
    }
  }
  // The start screen redirects a signed-in player to the lobby.
  NavigationService.navigate(Routes.Start);
};
