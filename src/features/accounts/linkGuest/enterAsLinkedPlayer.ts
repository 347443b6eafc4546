import { IS_IOS } from '../../../platform/device/platformChecks';
import { handleQueryLoggerEvents } from '../../../services/analytics/errorReporters';
import { NavigationService } from '../../../services/navigation/navigationService';
import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { QueryParams } from '../../../shared/queryParams';
import { Routes } from '../../../shared/routes';
import { clearActionCommand, findCommand } from '../../../state/actionCommands';
import { LONG_AGO, setLastInitApp } from '../../../state/load';
import { type LastLoginInfo, setAuthorized, setLastLoginInfo } from '../../../state/session';
import { store } from '../../../state/store';
import type { AuthType } from '../authTypes';
import { readStoredCredential, setCredentialsOnKeychain } from '../storedCredential';

/** The server's question whether the guest wants to keep the account is answered. */
const checkToClearUpgradeActionCommands = () => {
  const command = findCommand(store.getState(), 'SAVE_YOUR_PROGRESS');
  if (command) store.dispatch(clearActionCommand(command));
};

/** The guest has become a member on the server: the app follows, and enters the lobby afresh. */
export const enterAsLinkedPlayer = async (lastLogin: LastLoginInfo, loginMethod: AuthType) => {
  checkToClearUpgradeActionCommands();
  store.dispatch(setAuthorized(true));
  queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: undefined });
  store.dispatch(setLastLoginInfo({ ...lastLogin, loginMethod }));
  // The start data describe a guest, however fresh they are.
  store.dispatch(setLastInitApp(LONG_AGO));
  if (IS_IOS) {
    try {
      await setCredentialsOnKeychain({ ...(await readStoredCredential()), ...lastLogin }, loginMethod);
    } catch (failure) {
      // The account is linked all the same.
      handleQueryLoggerEvents(failure);
    }
  }
  // Whoever has a session goes on to the lobby from there.
  NavigationService.navigate(Routes.Start);
};
