import { BuildConfig } from '#/shared/buildConfig';

/** The app's version as the server knows it: 4.2.0-build.17 */
export const gameVersion = () => {
  const { VERSION_MAJOR, VERSION_MINOR, VERSION_PATCH, VERSION_BUILD } = BuildConfig;
  return `${VERSION_MAJOR}.${VERSION_MINOR}.${VERSION_PATCH}-build.${VERSION_BUILD}`;
};
