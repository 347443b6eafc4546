import { BaseNavigationContainer, createNavigationContainerRef, DarkTheme } from '@react-navigation/native';
import { useRef } from 'react';
import { NavigationService } from '#/services/navigation/navigationService';
import { getActiveRouteName, toNavState } from '#/services/navigation/navState';
import { Routes } from '#/shared/routes';
import { RootNavigator } from './RootNavigator';
import { lobbyScreens } from './screenTable';

/** Untyped navigation: route names also come from the server and from links. */
type AnyContainer = { navigate: (name: string, params?: object, options?: { pop: boolean }) => void };

const container = createNavigationContainerRef();
const lobbyRoutes = new Set(lobbyScreens.map(([name]) => name));

const navigate = (routeName: string, params?: object) => {
  const { navigate: go } = container as unknown as AnyContainer;
  // Without `pop` an open route would be opened a second time.
  if (lobbyRoutes.has(routeName)) go(Routes.Lobby, { screen: routeName, params }, { pop: true });
  else go(routeName, params, { pop: true });
};

/** A navigation requested before the navigators are ready. */
let first: Parameters<typeof navigate> | undefined;

const goFirst = () => {
  if (first) navigate(...first);
  first = undefined;
};

NavigationService.setTopLevelNavigator({
  navigate(...where) {
    if (container.isReady()) navigate(...where);
    else first = where;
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

/**
 * The navigation container. Reports every route change. Not `NavigationContainer`, which on Android takes the back key
 * before `useBackKey`.
 */
export const AppContainer = ({ onRouteChange }: Props) => {
  const current = useRef<string | undefined>(Routes.Start);
  return (
    <BaseNavigationContainer
      ref={container}
      theme={DarkTheme}
      onReady={goFirst}
      onStateChange={() => {
        const previous = current.current;
        current.current = getActiveRouteName(NavigationService.getCurrentRoute());
        onRouteChange(previous, current.current);
      }}
    >
      <RootNavigator />
    </BaseNavigationContainer>
  );
};
