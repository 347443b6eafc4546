const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Declares the app a game: from Android 16 on, only games can lock tablets to landscape, which our layout needs. */
module.exports = (config) =>
  withAndroidManifest(config, (changed) => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults).$['android:appCategory'] = 'game';
    return changed;
  });
