import { httpHandlers } from '#/services/http/httpHandlers';
import { NavigationService } from '#/services/navigation/navigationService';

// Jest setup: default handlers, since most tests run without `wire()` and the navigators.
httpHandlers.restartSession = () => {};
httpHandlers.validateActionCommand = (commands) => Promise.resolve(commands);
httpHandlers.initApp = () => Promise.resolve();
httpHandlers.readBalances = () => Promise.resolve();
NavigationService.setTopLevelNavigator({ navigate() {}, goBack() {}, getState: () => undefined });
