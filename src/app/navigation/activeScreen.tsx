/*
 * Builds navigators that draw just the current route, with React Navigation's routers keeping the
 * state. The router decides what back means, and the frame learns the route's name.
 */
import { createNavigatorFactory, StackRouter, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';

export type Frame = ComponentType<{ routeName: string; children: ReactNode }>;
type NavigatorProps = { initialRouteName: string; children: ReactNode; frame?: Frame };
type ScreenProps = { name: string; component: ComponentType };
type Pair = { Navigator: ComponentType<NavigatorProps>; Screen: ComponentType<ScreenProps> };

const Bare: Frame = ({ children }) => children;

/** Creates a navigator that renders only its active screen, inside an optional frame. */
const activeScreen = (router: typeof TabRouter, options: object): Pair =>
  createNavigatorFactory(function ActiveScreen({ frame: Frame = Bare, ...rest }: NavigatorProps) {
    // The fixed options are spread last, so they win over props of the same name.
    const { state, descriptors, NavigationContent } = useNavigationBuilder(router, { ...rest, ...options });
    // `index` points at the current route. The frame has no key, so it stays mounted from route to
    // route while the screen inside it changes.
    const { key, name } = state.routes[state.index]!;
    return (
      <NavigationContent>
        <Frame routeName={name}>{descriptors[key]!.render()}</Frame>
      </NavigationContent>
    );
  })();

export const RootStack = activeScreen(StackRouter as never, {});

/** The lobby's navigator. Back follows the history of visited screens. */
export const LobbySwitch = activeScreen(TabRouter, { backBehavior: 'history' });
