import { waitFor } from '@testing-library/react';
import { queryParamProxy } from '../../../services/navigation/queryParamProxy';
import { Endpoints } from '../../../shared/endpoints';
import { Routes } from '../../../shared/routes';
import { openTestScreen } from '../testScreen';
import { useSsoLanding } from './useSsoLanding';

test.each([
  ['signs in', { body: { success: true, sessionId: 's', playerId: '7' } }, { name: Routes.Lobby }],
  ['is refused', { body: { success: false, error: 'Too late.' } }, { name: Routes.Start, params: { sm: 'Too late.' } }],
  ['meets a fault', { status: 500 }, { name: Routes.Start }],
])(
  'a player whom the sign-on page has sent back %s, and the code is gone from the address',
  async (_how, fault, route) => {
    const app = await openTestScreen(useSsoLanding, Routes.SSOLogin);
    // Without a code, as after a reload, the app starts as usual.
    await waitFor(() => expect(app.route()?.name).toBe(Routes.Start));

    await app.answer(Endpoints.SSO_LOGIN, fault);
    queryParamProxy.setQueryParams({ code: 'a b' });
    app.navigate(Routes.SSOLogin);
    await waitFor(() => expect(app.route()).toMatchObject(route));
    expect(await app.sent(Endpoints.SSO_LOGIN)).toMatchObject([{ tokenValue: 'a+b', tokenType: 'authCode' }]);
    expect(queryParamProxy.findParam('code')).toBeUndefined();
    await app.close();
  },
);
