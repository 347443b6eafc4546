import { openExternalUrl } from '#/platform/links';
import { BuildConfig, withScheme } from '#/shared/buildConfig';

/** Opens the edition's help centre in the device's browser. Where that is impossible the player stays in the app. */
export const onPressHelp = () => openExternalUrl(BuildConfig.HELP_LINK && withScheme(BuildConfig.HELP_LINK));
