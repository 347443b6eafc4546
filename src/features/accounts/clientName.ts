import { getText } from '#/services/texts/getText';
import { BuildConfig } from '#/shared/buildConfig';

/** The casino whose terms the player accepts. */
export const clientName = () => getText('CLIENT_TITLE') || BuildConfig.APPLICATION_NAME;
