import { unwired } from '#/shared/unwired';
import type { NavState } from './navState';

/** A screen's navigator, or `NavigationService`. */
export type Navigator = { navigate: (routeName: string, params?: object) => void; goBack?: () => void };

type Container = Required<Navigator> & { getState: () => NavState | undefined };

let container: Container = { navigate: unwired('navigate'), goBack: unwired('goBack'), getState: () => undefined };

/** Navigation for code outside screens. */
export const NavigationService = {
  setTopLevelNavigator(navigator: Container) {
    container = navigator;
  },
  navigate(routeName: string, params?: object) {
    container.navigate(routeName, params);
  },
  goBack() {
    container.goBack();
  },
  getCurrentRoute: (): NavState | undefined => container.getState(),
};
