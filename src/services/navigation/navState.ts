import type { NavigationState, PartialState } from '@react-navigation/native';

/** A navigator's routes, and which of them is active. */
export type NavState = {
  key?: string;
  routeName?: string;
  params?: object;
  index?: number;
  routes?: NavState[];
};

/** Converts the navigation library's state to a `NavState`. */
export const toNavState = ({ index = 0, routes }: NavigationState | PartialState<NavigationState>): NavState => ({
  index,
  routes: routes.map(({ key, name, params, state }) => ({
    key,
    routeName: name,
    params,
    ...(state && toNavState(state)),
  })),
});

/** Name of the innermost active route. */
export const getActiveRouteName = (state: NavState | undefined): string | undefined => {
  const active = state?.routes?.[state.index ?? 0];
  return active ? getActiveRouteName(active) : state?.routeName;
};
