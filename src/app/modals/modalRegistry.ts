import { ComingSoon } from '../../components/frames/ComingSoon';
import { SessionExpiredPopup } from '../../features/accounts/public';
import type { ModalComponent } from '../../services/navigation/modalComponent';
import { Routes } from '../../shared/routes';
import { type Behind, type Door, openDoor } from '../doors';
import { ConnectionLost } from './ConnectionLost';

type Loader = () => Promise<ModalComponent>;
type PopupsIn<Screens> = {
  [Name in keyof Screens]: Screens[Name] extends ModalComponent ? Name : never;
}[keyof Screens];

/** A popup of a feature's `screens.ts`. */
const late =
  <Name extends Door>(door: Name, popup: PopupsIn<Behind<Name>>): Loader =>
  async () =>
    (await openDoor(door))[popup] as ModalComponent;

/** A popup of the start-up code, which shows without a connection. */
const atHand =
  (popup: ModalComponent): Loader =>
  () =>
    Promise.resolve(popup);

/** Every popup by its route name. */
const ModalRegistry: Record<string, Loader> = {
  [Routes.ConnectionLost]: atHand(ConnectionLost),
  [Routes.SessionExpired]: atHand(SessionExpiredPopup),
  [Routes.ComingSoon]: atHand(ComingSoon),

  [Routes.News]: late('games', 'News'),
  [Routes.VipAccessFlow]: late('games', 'VipAccessFlow'),
  [Routes.FavouriteOnboardingDialogue]: late('games', 'FavouriteOnboardingDialogue'),
  [Routes.FavouritesUnlocked]: late('games', 'FavouritesUnlocked'),
  [Routes.FavouritesExpired]: late('games', 'FavouritesExpired'),
  [Routes.FavouritesInformation]: late('games', 'FavouritesInformation'),
  [Routes.GameUnavailable]: late('gameHost', 'GameUnavailable'),

  [Routes.Shop]: late('shop', 'Shop'),
  [Routes.OutOfCoin]: late('shop', 'OutOfCoin'),
  [Routes.LimitedTimeOffer]: late('shop', 'LimitedTimeOffer'),
  [Routes.PurchaseSucceeded]: late('shop', 'PurchaseSucceeded'),

  [Routes.DailySpin]: late('bonuses', 'DailySpin'),
  [Routes.DailySpinOnboarding]: late('bonuses', 'DailySpinOnboarding'),
  [Routes.WelcomeBonus]: late('bonuses', 'WelcomeBonus'),
  [Routes.BonusLinkMessage]: late('bonuses', 'BonusLinkMessage'),
  [Routes.VideoAds]: late('bonuses', 'VideoAds'),
  [Routes.Congrats]: late('bonuses', 'Congrats'),
  [Routes.WatchAndEarnInfo]: late('bonuses', 'WatchAndEarnInfo'),
  [Routes.RateUs]: late('bonuses', 'RateUs'),

  [Routes.DynamicPopups]: late('actionCommands', 'DynamicPopups'),
  [Routes.SneakPeekOnboarding]: late('actionCommands', 'SneakPeekOnboarding'),

  [Routes.Social]: late('social', 'Social'),
  [Routes.GenericMessage]: late('social', 'GenericMessage'),

  [Routes.RewardCenterOnboarding]: late('rewardCenter', 'RewardCenterOnboarding'),

  [Routes.LinkAccount]: late('loyaltyCards', 'LinkAccount'),
  [Routes.LinkAccountForm]: late('loyaltyCards', 'LinkAccountForm'),
  [Routes.LinkCardOnboarding]: late('loyaltyCards', 'LinkCardOnboarding'),
  [Routes.OneTimePassword]: late('loyaltyCards', 'OneTimePassword'),
  [Routes.RegisterRewardCard]: late('loyaltyCards', 'RegisterRewardCard'),
  [Routes.UpgradeAccountFlow]: late('loyaltyCards', 'UpgradeAccountFlow'),
  [Routes.KYCLockout]: late('loyaltyCards', 'KYCLockout'),

  [Routes.Settings]: late('settings', 'Settings'),
  [Routes.CheatMenu]: late('settings', 'CheatMenu'),
};

export const modalNames = Object.keys(ModalRegistry);

export const getModalComponent = (name: string): Promise<ModalComponent> =>
  modalNames.includes(name) ? ModalRegistry[name]!() : Promise.reject(new Error(`Unsupported Modal Type "${name}"`));
