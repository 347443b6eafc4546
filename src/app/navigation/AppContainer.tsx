import { createNavigationContainerRef, DarkTheme, NavigationContainer } from '@react-navigation/native';
import { useRef } from 'react';
import { getActiveRouteName, toNavState } from '../../services/navigation/navState';
import { NavigationService } from '../../services/navigation/navigationService';
import { Routes } from '../../shared/routes';
import { RootNavigator } from './RootNavigator';
import { lobbyScreens } from './screens';

/** Routes come from the server and from links too, so their names are not known to the types. */
type AnyContainer = { navigate: (name: string, params?: object, options?: { pop: boolean }) => void };

const container = createNavigationContainerRef();
const lobbyRoutes = new Set(lobbyScreens.map(([name]) => name));

NavigationService.setTopLevelNavigator({
  navigate(routeName, params) {
    if (!container.isReady()) return;
    const { navigate } = container as unknown as AnyContainer;
    // Without `pop` an open route would be opened a second time.
    if (lobbyRoutes.has(routeName)) navigate(Routes.Lobby, { screen: routeName, params }, { pop: true });
    else navigate(routeName, params, { pop: true });
  },
  goBack() {
    if (container.isReady() && container.canGoBack()) container.goBack();
  },
  getState() {
    const state = container.getRootState();
    return state && toNavState(state);
  },
});

type Props = { onRouteChange: (previousRoute: string | undefined, currentRoute: string | undefined) => void };

/** Holds where the player is, and reports every change of it. */
export const AppContainer = ({ onRouteChange }: Props) => {
  const current = useRef<string | undefined>(Routes.Start);
  return (
    <NavigationContainer
      ref={container}
      theme={DarkTheme}
      documentTitle={{ enabled: false }}
      onStateChange={() => {
        const previous = current.current;
        current.current = getActiveRouteName(NavigationService.getCurrentRoute());
        onRouteChange(previous, current.current);
      }}
    >
      <RootNavigator />
    </NavigationContainer>
  );
};
