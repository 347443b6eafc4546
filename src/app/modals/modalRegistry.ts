import { Routes } from '../../shared/routes';
import type { ModalComponent } from '../../services/navigation/modalComponent';

type Loader = () => Promise<ModalComponent>;

const comingSoon: Loader = async () => (await import('./ComingSoon')).ComingSoon;

/** Every popup by its route name. They are loaded when they are first opened. */
const ModalRegistry: Record<string, Loader> = {
  [Routes.VideoAds]: comingSoon,
  [Routes.Settings]: comingSoon,
  [Routes.News]: async () => (await import('../../features/games/public')).News,
  [Routes.Shop]: comingSoon,
  [Routes.UpgradeAccountFlow]: comingSoon,
  [Routes.DailySpin]: comingSoon,
  [Routes.KYCLockout]: comingSoon,
  [Routes.GameUnavailable]: async () => (await import('../../features/gameHost/public')).GameUnavailable,
  [Routes.SessionExpired]: async () => (await import('../../features/accounts/public')).SessionExpiredPopup,
  [Routes.RateUs]: comingSoon,
  [Routes.WatchAndEarnInfo]: comingSoon,
  [Routes.GenericMessage]: comingSoon,
  [Routes.VipAccessFlow]: async () => (await import('../../features/games/popups/public')).VipAccessFlow,
  [Routes.ComingSoon]: comingSoon,
  [Routes.FavouriteOnboardingDialogue]: async () =>
    (await import('../../features/games/popups/public')).FavouriteOnboardingDialogue,
  [Routes.FavouritesUnlocked]: async () => (await import('../../features/games/popups/public')).FavouritesUnlocked,
  [Routes.FavouritesExpired]: async () => (await import('../../features/games/popups/public')).FavouritesExpired,
  [Routes.FavouritesInformation]: async () =>
    (await import('../../features/games/popups/public')).FavouritesInformation,
  [Routes.OutOfCoin]: comingSoon,
  [Routes.LinkAccount]: comingSoon,
  [Routes.LinkAccountForm]: comingSoon,
  [Routes.Congrats]: comingSoon,
  [Routes.BonusLinkMessage]: comingSoon,
  [Routes.CheatMenu]: comingSoon,
  [Routes.LimitedTimeOffer]: comingSoon,
  [Routes.RewardCenterOnboarding]: comingSoon,
  [Routes.LinkCardOnboarding]: comingSoon,
  [Routes.WelcomeBonus]: comingSoon,
  [Routes.DailySpinOnboarding]: comingSoon,
  [Routes.RegisterRewardCard]: comingSoon,
  [Routes.SneakPeekOnboarding]: comingSoon,
  [Routes.OneTimePassword]: comingSoon,
  [Routes.PurchaseSucceeded]: comingSoon,
  [Routes.DynamicPopups]: comingSoon,
  [Routes.Social]: async () => (await import('../../features/accounts/public')).GuestNotice,
  [Routes.ConnectionLost]: async () => (await import('./ConnectionLost')).ConnectionLost,
};

export const getModalComponent = (name: string): Promise<ModalComponent> => {
  const load = Object.hasOwn(ModalRegistry, name) && ModalRegistry[name];
  return load ? load() : Promise.reject(new Error(`Unsupported Modal Type "${name}"`));
};

export const modalNames = Object.keys(ModalRegistry);
