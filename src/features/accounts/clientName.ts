import { getText } from '#/services/texts/getText';
import { TEXT_KEY } from '#/services/texts/textKeys';
import { BuildConfig } from '#/shared/buildConfig';

/** The casino whose terms the player accepts. */
export const clientName = () => getText(TEXT_KEY.CLIENT_TITLE) || BuildConfig.APPLICATION_NAME;
