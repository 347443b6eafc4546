const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** From Android 16 on, tablets keep only a game in landscape; all sizes are worked out for that. */
module.exports = (config) =>
  withAndroidManifest(config, (changed) => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults).$['android:appCategory'] = 'game';
    return changed;
  });
