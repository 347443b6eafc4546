const { withMainActivity } = require('expo/config-plugins');

const CLASS = 'class MainActivity : ReactActivity() {\n';
const KEEP_INTENT = `  /** The attribution kit reads a link from the activity's intent, which would otherwise stay that of the launch. */
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;

/** Lets a promo or bonus link work on Android while the app is in the background. */
module.exports = (config) =>
  withMainActivity(config, (changed) => {
    const { contents } = changed.modResults;
    if (!contents.includes(CLASS)) throw new Error('MainActivity.kt has changed: withLinksInBackground must follow.');
    if (!contents.includes(KEEP_INTENT)) changed.modResults.contents = contents.replace(CLASS, CLASS + KEEP_INTENT);
    return changed;
  });
