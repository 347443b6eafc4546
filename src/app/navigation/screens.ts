/*
 * Pairs route names with screens for the root and the lobby navigator. The screens are imported
 * statically, so loading this module loads them too.
 */
import type { ComponentType } from 'react';
import {
  ForgotPassword,
  Login,
  SessionExpired,
  SignupScreen,
  SSOLogin,
  StartScreen,
} from '../../features/accounts/public';
import { GameLauncher } from '../../features/gameHost/public';
import { Favourites, Home, SportGames, TableGames, VIPGames } from '../../features/games/public';
import { Routes } from '../../shared/routes';
import { NotOpenYet } from './NotOpenYet';

type Screens = [routeName: string, screen: ComponentType][];

/**
 * Two of these routes, DailySpin and LinkLoyaltyCard, lead to the placeholder page.
 */
export const rootScreens: Screens = [
  [Routes.Start, StartScreen],
  [Routes.Login, Login],
  [Routes.ForgotPassword, ForgotPassword],
  [Routes.SSOLogin, SSOLogin],
  [Routes.Signup, SignupScreen],
  [Routes.DailySpin, NotOpenYet],
  [Routes.LinkLoyaltyCard, NotOpenYet],
  [Routes.SessionExpired, SessionExpired],
];

/**
 * Missions, Events and RewardCenter share one component, so their pages look the same and only the
 * route name tells them apart.
 */
export const lobbyScreens: Screens = [
  [Routes.Home, Home],
  [Routes.Game, GameLauncher],
  [Routes.Favourites, Favourites],
  [Routes.Tables, TableGames],
  [Routes.VIP, VIPGames],
  [Routes.Sports, SportGames],
  [Routes.Missions, NotOpenYet],
  [Routes.Events, NotOpenYet],
  [Routes.RewardCenter, NotOpenYet],
];
