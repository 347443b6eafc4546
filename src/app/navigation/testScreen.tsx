/*
 * Lets a test run a hook inside a real navigator, store and notification provider. The hook's
 * latest value comes out through a ref, its navigation shows in the current route, and its
 * requests are read back from the test client. Requests can also be cut off or answered with
 * faults.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { type ComponentType, useEffect } from 'react';
import { Provider } from 'react-redux';
import { queryApis } from '#/app/store/queryApis';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { API_ROOT } from '#/services/http/hosts';
import { openTestClient } from '#/services/http/testClient';
import { NavigationService } from '#/services/navigation/navigationService';
import { Routes } from '#/shared/routes';
import { RootStack } from './activeScreen';

type Navigate = (name: string, params?: object, options?: { pop: boolean }) => void;

const Elsewhere = () => null;
/**
 * The routes that a hook under test can reach. Navigating to a name that is not registered would
 * leave the current route unchanged.
 */
const ELSEWHERE = [Routes.Start, Routes.Lobby, Routes.Login, Routes.SSOLogin, Routes.LinkLoyaltyCard];

/** For tests: mounts a hook on its own screen, with the routes it may navigate to, against the real back-end. */
export const openTestScreen = async <Hook,>(useHook: () => Hook, routeName: string = Routes.Start) => {
  const client = await openTestClient(...queryApis);
  // Kept from before the wrapper is installed, so `post` still gets through while the line is cut.
  const reach = globalThis.fetch;
  let isCut = false;
  globalThis.fetch = (...request) => (isCut ? Promise.reject(new Error('No connection.')) : reach(...request));
  const container = createNavigationContainerRef();
  // `act` applies the navigation and its effects before the caller goes on. `pop` returns to a
  // route that is already open instead of stacking it again.
  const navigate: Navigate = (name, params) =>
    act(() => (container.navigate as unknown as Navigate)(name, params, { pop: true }));
  NavigationService.setTopLevelNavigator({ navigate, goBack() {}, getState: () => undefined });

  // Filled by an effect without a dependency list, so it holds the value of the last committed
  // render. Read `hook.current` anew after each step, as an earlier copy goes stale.
  const hookRef = { current: undefined as Hook };
  const Screen: ComponentType = () => {
    const value = useHook();
    useEffect(() => {
      hookRef.current = value;
    });
    return null;
  };
  // The tested route is filtered out of `ELSEWHERE`, because a navigator does not accept two
  // screens of the same name.
  render(
    <Provider store={client.store}>
      <NotificationProvider>
        <NavigationContainer ref={container}>
          <RootStack.Navigator initialRouteName={routeName}>
            <RootStack.Screen name={routeName} component={Screen} />
            {ELSEWHERE.filter((name) => name !== routeName).map((name) => (
              <RootStack.Screen key={name} name={name} component={Elsewhere} />
            ))}
          </RootStack.Navigator>
        </NavigationContainer>
      </NotificationProvider>
    </Provider>,
  );

  return {
    ...client,
    /** Signs in as a guest, bypassing the UI. */
    signIn: () => act(() => client.signIn()),
    hook: hookRef,
    navigate,
    // Undefined until the container has a navigation state.
    route: () => container.getCurrentRoute() as { name: string; params?: object } | undefined,
    // Undefined while no alert dialog is shown.
    notice: () => screen.queryByRole('alertdialog')?.textContent,
    /** The bodies of the requests sent to this path. */
    sent: async (path: string) =>
      (await client.requests())
        .filter((request) => request.path === path)
        .map(({ body }) => body as Record<string, string>),
    /** Sends a request directly, bypassing the app. */
    async post(path: string, fields: object) {
      const reply = await reach(API_ROOT() + path, {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify(fields),
      });
      return JSON.parse(await reply.text()) as Record<string, unknown>;
    },
    /** Makes all requests fail as if the server were down, or restores them. */
    cutLine: (cut: boolean) => void (isCut = cut),
    // Sets up a fault for one path, such as a status or a body. Unlike `cutLine`, the request
    // still reaches the server.
    answer: (path: string, fault: object) => client.operate('POST', 'faults', { path, ...fault }),
  };
};

export type TestScreen<Hook> = Awaited<ReturnType<typeof openTestScreen<Hook>>>;
