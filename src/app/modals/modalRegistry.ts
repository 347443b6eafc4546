import { type Chunk, type ChunkName, loadChunk } from '#/app/chunks';
import { ComingSoon } from '#/components/frames/ComingSoon';
import { SessionExpiredPopup } from '#/features/accounts/public';
import type { ModalComponent } from '#/services/navigation/modalComponent';
import { Routes } from '#/shared/routes';
import { ConnectionLost } from './ConnectionLost';

type Loader = (() => Promise<ModalComponent>) & { isAddressable?: true };
type PopupsIn<Screens> = {
  [Name in keyof Screens]: Screens[Name] extends ModalComponent ? Name : never;
}[keyof Screens];

/** Loader of a popup in a feature's lazy chunk (`screens.ts`). */
const late =
  <Name extends ChunkName>(name: Name, popup: PopupsIn<Chunk<Name>>): Loader =>
  async () =>
    (await loadChunk(name))[popup] as ModalComponent;

/** Loader of a popup in the start-up bundle, which can open offline. */
const bundled =
  (popup: ModalComponent): Loader =>
  () =>
    Promise.resolve(popup);

/**
 * Marks a popup that the page's URL may open. Anybody can send a URL, so mark only popups that a player can open at
 * will: never one that reports a result, needs transient data, or has side effects on opening or closing.
 */
const addressable = (load: Loader): Loader => Object.assign(load, { isAddressable: true } as const);

/** Every popup by its route name. */
const ModalRegistry: Record<string, Loader> = {
  [Routes.ConnectionLost]: bundled(ConnectionLost),
  [Routes.SessionExpired]: bundled(SessionExpiredPopup),
  [Routes.ComingSoon]: addressable(bundled(ComingSoon)),

  [Routes.News]: late('games', 'News'),
  [Routes.VipAccessFlow]: addressable(late('games', 'VipAccessFlow')),
  [Routes.FavouriteOnboardingDialogue]: late('games', 'FavouriteOnboardingDialogue'),
  [Routes.FavouritesUnlocked]: late('games', 'FavouritesUnlocked'),
  [Routes.FavouritesExpired]: late('games', 'FavouritesExpired'),
  [Routes.FavouritesInformation]: addressable(late('games', 'FavouritesInformation')),
  [Routes.GameUnavailable]: late('gameHost', 'GameUnavailable'),

  [Routes.Shop]: addressable(late('shop', 'Shop')),
  [Routes.OutOfCoin]: late('shop', 'OutOfCoin'),
  [Routes.LimitedTimeOffer]: late('shop', 'LimitedTimeOffer'),
  [Routes.PurchaseSucceeded]: late('shop', 'PurchaseSucceeded'),

  [Routes.DailySpin]: late('bonuses', 'DailySpin'),
  [Routes.DailySpinOnboarding]: late('bonuses', 'DailySpinOnboarding'),
  [Routes.WelcomeBonus]: late('bonuses', 'WelcomeBonus'),
  [Routes.BonusLinkMessage]: late('bonuses', 'BonusLinkMessage'),
  [Routes.VideoAds]: late('bonuses', 'VideoAds'),
  [Routes.Congrats]: late('bonuses', 'Congrats'),
  [Routes.WatchAndEarnInfo]: addressable(late('bonuses', 'WatchAndEarnInfo')),
  [Routes.RateUs]: late('bonuses', 'RateUs'),

  [Routes.DynamicPopups]: late('actionCommands', 'DynamicPopups'),
  [Routes.SneakPeekOnboarding]: late('actionCommands', 'SneakPeekOnboarding'),

  [Routes.Social]: addressable(late('social', 'Social')),
  [Routes.GenericMessage]: late('social', 'GenericMessage'),

  [Routes.RewardCenterOnboarding]: late('rewardCenter', 'RewardCenterOnboarding'),

  [Routes.LinkAccount]: addressable(late('loyaltyCards', 'LinkAccount')),
  [Routes.LinkAccountForm]: addressable(late('loyaltyCards', 'LinkAccountForm')),
  [Routes.LinkCardOnboarding]: late('loyaltyCards', 'LinkCardOnboarding'),
  [Routes.OneTimePassword]: late('loyaltyCards', 'OneTimePassword'),
  [Routes.RegisterRewardCard]: addressable(late('loyaltyCards', 'RegisterRewardCard')),
  [Routes.UpgradeAccountFlow]: addressable(late('loyaltyCards', 'UpgradeAccountFlow')),
  [Routes.KYCLockout]: late('loyaltyCards', 'KYCLockout'),

  [Routes.Settings]: addressable(late('settings', 'Settings')),
  [Routes.CheatMenu]: addressable(async () => (await loadChunk('settings')).makeCheatMenu(modalNames)),
};

export const modalNames: string[] = Object.keys(ModalRegistry);

export const getModalComponent = (name: string): Promise<ModalComponent> =>
  modalNames.includes(name) ? ModalRegistry[name]!() : Promise.reject(new Error(`Unsupported Modal Type "${name}"`));

/** Whether the page's URL may open this popup. Unknown names pass too: `ModalHost` reports them and shows nothing. */
export const mayOpenFromAddress = (name: string) =>
  !modalNames.includes(name) || ModalRegistry[name]!.isAddressable === true;
