const { AndroidConfig, withAndroidManifest, withAndroidStyles } = require('expo/config-plugins');

/** Settings of the phone whose change would make Android start the app a second time, beside the first. */
const CHANGES = [
  'locale',
  'layoutDirection',
  'fontScale',
  'fontWeightAdjustment',
  'density',
  'navigation',
  'touchscreen',
  'colorMode',
  'grammaticalGender',
];

const withWindow = (config) =>
  withAndroidManifest(config, (changed) => {
    // From Android 16 on, only games can lock tablets to landscape.
    AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults).$['android:appCategory'] = 'game';
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(changed.modResults).$;
    activity['android:resizeableActivity'] = 'false'; // no split screen
    const handled = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...handled, ...CHANGES])].join('|');
    return changed;
  });

/** Keeps Android from changing the window and the texts that the layout was measured for. */
module.exports = (config) =>
  withAndroidStyles(withWindow(config), (changed) => {
    // Texts are measured by their letters' advances. From Android 15 on, lines would break by the drawn bounds.
    changed.modResults = AndroidConfig.Styles.assignStylesValue(changed.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return changed;
  });
