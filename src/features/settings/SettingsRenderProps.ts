import type { ErrorModal } from './components/WarningBox';
import type { useProfile } from './useProfile';
import type { useSettingsScreens } from './useSettingsScreens';

/** The props of every settings screen. */
export type SettingsRenderProps = ReturnType<typeof useSettingsScreens> &
  ReturnType<typeof useProfile> & { changeErrorModalInfo: (errorModal: ErrorModal) => void };
