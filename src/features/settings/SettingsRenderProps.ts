import type { ErrorModal } from './components/WarningBox';
import type { useProfile } from './useProfile';
import type { useSettingsScreens } from './useSettingsScreens';

/** What the settings hand to each of their screens. */
export type SettingsRenderProps = ReturnType<typeof useSettingsScreens> &
  ReturnType<typeof useProfile> & { changeErrorModalInfo: (errorModal: ErrorModal) => void };
