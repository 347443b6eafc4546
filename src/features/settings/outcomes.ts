/*
 * Builds the content of a result screen: a title, a general line and a more specific one, plus a
 * warning icon for failures. An empty `reason` counts as missing, so the general advice replaces
 * it.
 */
import exclamationIcon from '@edition/images/Settings/exclamationIcon.png';
import { getText } from '#/services/texts/getText';
import type { SettingsScreenName } from './SettingsScreensEnum';
import type { Outcome } from './useSettingsScreens';

/**
 * `detail` is shown as given, so it must already be translated.
 */
export const succeeded = (title: SettingsScreenName, detail: string): Outcome => ({
  title,
  lines: [getText('SUCCESS_RESPONSE'), detail],
});

/** `reason` is the server's error text, if any. */
export const failed = (title: SettingsScreenName, reason?: string): Outcome => ({
  title,
  lines: [getText('SOMETHING_WENT_WRONG'), reason || getText('TRY_AGAIN_OR_CONTACT_SUPPORT')],
  icon: exclamationIcon,
});
