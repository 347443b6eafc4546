import { countdownHandlers } from '../components/countdown/countdownHandlers';
import { httpHandlers } from '../services/http/httpHandlers';
import { NavigationService } from '../services/navigation/navigationService';

// Jest runs this before each test file: most tests run without `wire()` and the navigators, and set only what they observe.
httpHandlers.restartSession = () => {};
httpHandlers.validateActionCommand = (commands) => Promise.resolve(commands);
httpHandlers.initApp = () => Promise.resolve();
countdownHandlers.onSneakPeekEnd = () => {};
NavigationService.setTopLevelNavigator({ navigate() {}, goBack() {}, getState: () => undefined });
