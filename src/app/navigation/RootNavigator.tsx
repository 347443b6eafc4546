/*
 * Nests the lobby's navigator as one screen of the root navigator. Each renders its active screen
 * inside a frame: `AuthSwitch` around the root screens, the gated lobby frame around the rooms.
 */
import { StyleSheet, View } from 'react-native';
import { Retryable } from '#/app/Retryable';
import { AuthSwitch } from '#/app/root/AuthSwitch';
import { ScreenGate } from '#/app/root/ScreenGate';
import { Routes } from '#/shared/routes';
import { type Frame, LobbySwitch, RootStack } from './activeScreen';
import { LobbyFrame } from './LobbyFrame';
import { lobbyScreens, rootScreens } from './screenTable';

/**
 * The gate is outermost, so a closed gate also removes the `main` role. `Retryable` sits outside
 * `LobbyFrame` to catch errors thrown by the frame itself, not only by a room.
 */
const GatedLobbyFrame: Frame = (props) => (
  <ScreenGate>
    <View role="main" style={styles.fill}>
      <Retryable>
        <LobbyFrame {...props} />
      </Retryable>
    </View>
  </ScreenGate>
);

const Lobby = () => (
  <LobbySwitch.Navigator initialRouteName={Routes.Home} frame={GatedLobbyFrame}>
    {lobbyScreens.map(([name, screen]) => (
      <LobbySwitch.Screen key={name} name={name} component={screen} />
    ))}
  </LobbySwitch.Navigator>
);

/** The root stack: the sign-in screens, and the lobby as a nested navigator. */
export const RootNavigator = () => (
  <RootStack.Navigator initialRouteName={Routes.Start} frame={AuthSwitch}>
    {[...rootScreens, [Routes.Lobby, Lobby] as const].map(([name, screen]) => (
      <RootStack.Screen key={name} name={name} component={screen} />
    ))}
  </RootStack.Navigator>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
