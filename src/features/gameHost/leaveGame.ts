/*
 * Takes the player to the Home route by way of the query parameter proxy.
 */
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Routes } from '#/shared/routes';

export const leaveGame = () => queryParamProxy.navigate(NavigationService, Routes.Home);
