import { createNavigatorFactory, StackRouter, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';

export type Frame = ComponentType<{ routeName: string; children: ReactNode }>;
type NavigatorProps = { initialRouteName: string; children: ReactNode; frame?: Frame };
type ScreenProps = { name: string; component: ComponentType };
type Pair = { Navigator: ComponentType<NavigatorProps>; Screen: ComponentType<ScreenProps> };

const Bare: Frame = ({ children }) => children;

/** Navigators that draw their active screen, in a frame where one is given, and nothing else. */
const activeScreen = (router: typeof TabRouter, options: object): Pair =>
  createNavigatorFactory(function ActiveScreen({ frame: Frame = Bare, ...rest }: NavigatorProps) {
    const { state, descriptors, NavigationContent } = useNavigationBuilder(router, { ...rest, ...options });
    const { key, name } = state.routes[state.index]!;
    return (
      <NavigationContent>
        <Frame routeName={name}>{descriptors[key]!.render()}</Frame>
      </NavigationContent>
    );
  })();

export const RootStack = activeScreen(StackRouter as never, {});

/** Back leads through the visited screens in the reverse order of the visits. */
export const LobbySwitch = activeScreen(TabRouter, { backBehavior: 'history' });
