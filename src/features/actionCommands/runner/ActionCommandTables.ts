/*
 * Maps a command's modal type to the route of its popup, and tells the two daily wheel types from
 * the rest.
 */
import { ACTION_COMMANDS_MODAL_TYPE } from '#/shared/ActionCommandsConstants';
import { type RouteName, Routes } from '#/shared/routes';

const MODAL = ACTION_COMMANDS_MODAL_TYPE;

/**
 * Keyed by `unknown` so that undefined can be looked up too. Three types share one route, so a
 * route does not identify its modal type.
 */
const MODAL_ROUTES = new Map<unknown, RouteName>([
  [MODAL.WELCOME_BONUS, Routes.WelcomeBonus],
  [MODAL.DAILY_WHEEL_ONBOARDING, Routes.DailySpinOnboarding],
  [MODAL.DAILY_WHEEL, Routes.DailySpin],
  [MODAL.ALLOW_MARKETING_EMAILS, Routes.DynamicPopups],
  [MODAL.ALLOW_NOTIFICATIONS, Routes.DynamicPopups],
  [MODAL.SAVE_YOUR_PROGRESS, Routes.DynamicPopups],
]);

/** The popup route of a modal type; undefined if it has none. */
export const getScreenByModalType = (modalType?: string) => MODAL_ROUTES.get(modalType);

export const isDailyWheelModal = (modalType?: string) =>
  modalType === MODAL.DAILY_WHEEL || modalType === MODAL.DAILY_WHEEL_ONBOARDING;
