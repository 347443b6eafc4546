import type { ComponentType } from 'react';
import { StartScreen } from '../../features/accounts/public';
import { Routes } from '../../shared/routes';
import { NotOpenYet } from './NotOpenYet';

type Screens = [routeName: string, screen: ComponentType][];

export const rootScreens: Screens = [
  [Routes.Start, StartScreen],
  [Routes.Login, NotOpenYet],
  [Routes.ForgotPassword, NotOpenYet],
  [Routes.SSOLogin, NotOpenYet],
  [Routes.Signup, NotOpenYet],
  [Routes.DailySpin, NotOpenYet],
  [Routes.LinkLoyaltyCard, NotOpenYet],
  [Routes.SessionExpired, NotOpenYet],
];

export const lobbyScreens: Screens = [
  [Routes.Home, NotOpenYet],
  [Routes.Game, NotOpenYet],
  [Routes.Favourites, NotOpenYet],
  [Routes.Tables, NotOpenYet],
  [Routes.VIP, NotOpenYet],
  [Routes.Sports, NotOpenYet],
  [Routes.Missions, NotOpenYet],
  [Routes.Events, NotOpenYet],
  [Routes.RewardCenter, NotOpenYet],
];
