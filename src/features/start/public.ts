export { AppInterface } from './appInterface';
export { checkAppUpdates, isVersionChecked } from './checkAppUpdates';
export { Preloader } from './preloader/Preloader';
export { useAppState } from './useAppState';
export { useLobbyRefresh } from './useLobbyRefresh';
export { restoreAccount } from './restoreAccount';
export type { InitAppRecord } from './initAppRecord';
export { isNewToday } from './isNewToday';
export { showNews } from './showNews';
