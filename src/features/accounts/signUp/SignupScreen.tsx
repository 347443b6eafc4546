import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Routes } from '#/shared/routes';
import { Signup } from './Signup';

/** The sign-up dialog as a route of its own. */
export const SignupScreen = () => (
  <Signup isVisible closeModal={() => queryParamProxy.navigate(NavigationService, Routes.Start)} />
);
