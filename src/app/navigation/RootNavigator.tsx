import { Routes } from '../../shared/routes';
import { LobbySwitch, RootStack } from './activeScreen';
import { LobbyFrame } from './LobbyFrame';
import { lobbyScreens, rootScreens } from './screens';

const Lobby = () => (
  <LobbySwitch.Navigator initialRouteName={Routes.Home} frame={LobbyFrame}>
    {lobbyScreens.map(([name, screen]) => (
      <LobbySwitch.Screen key={name} name={name} component={screen} />
    ))}
  </LobbySwitch.Navigator>
);

/** The sign-in screens and, as one of its screens, the lobby with screens of its own. */
export const RootNavigator = () => (
  <RootStack.Navigator initialRouteName={Routes.Start}>
    {[...rootScreens, [Routes.Lobby, Lobby] as const].map(([name, screen]) => (
      <RootStack.Screen key={name} name={name} component={screen} />
    ))}
  </RootStack.Navigator>
);
