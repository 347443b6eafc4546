const fs = require('node:fs');
const path = require('node:path');
const { withDangerousMod, withPodfile } = require('expo/config-plugins');

/** Runs at each `pod install`: a change made only once would be lost with the next `npm ci`. */
const STEP = String.raw`
# Mends faults of installed kits.
{
  # Apple's log-in would end an app that has no key window, and with scenes there may be none: ask the scene instead,
  # on the main queue.
  'expo-apple-authentication/ios/AppleAuthenticationRequest.swift' => {
    'guard let window = UIApplication.shared.keyWindow else {' => 'guard let window = SceneGeometry.keyWindow() else {',
    '  authController?.performRequests()' => '  DispatchQueue.main.async { self.authController?.performRequests() }'
  },
  # While iOS looks up whether notifications are allowed, fonts, files and purchases would wait: they share the queue.
  'expo-notifications/ios/ExpoNotifications/Permissions/PermissionsModule.swift' => {
    "reject: promise.legacyRejecter\n        )\n    }\n" =>
      "reject: promise.legacyRejecter\n        )\n    }.runOnQueue(DispatchQueue.global())\n"
  },
  # With Xcode 27, this quiet build prints an "error:" that is none, and the archive fails.
  'expo-modules-jsi/apple/scripts/build-xcframework.sh' => {
    %("$CONFIGURATION" \\\n    -quiet \\\n    -disable) => %("$CONFIGURATION" \\\n    -disable)
  }
}.each do |name, changes|
  file = File.join(__dir__, '../node_modules', name)
  code = File.read(file)
  changes.each do |old_lines, new_lines|
    unless code.include?(old_lines) || code.include?(new_lines)
      raise "#{name} has changed: see whether it still needs config/withMendedKits.js."
    end
    code = code.sub(old_lines) { new_lines }
  end
  File.write(file, code)
end
`;

const withMendedPods = (config) =>
  withPodfile(config, (changed) => {
    if (!changed.modResults.contents.includes(STEP)) changed.modResults.contents += STEP;
    return changed;
  });

const FACEBOOK_EVENTS =
  'react-native-fbsdk-next/android/src/main/java/com/facebook/reactnative/androidsdk/FBAppEventsLoggerModule.java';
const LOGGER = '        mAppEventLogger = AppEventsLogger.newLogger(mReactContext);\n';
const ADVERTISING_ID =
  '        mAttributionIdentifiers = AttributionIdentifiers.getAttributionIdentifiers(mReactContext);\n';

/**
 * On Android, each start would wait until Google Play's services tell Facebook's kit the advertising id, which the app
 * never asks for. The line is back after `npm ci`, until the project is generated again.
 */
const withoutAdvertisingId = (config) =>
  withDangerousMod(config, [
    'android',
    (changed) => {
      const file = path.join(changed.modRequest.projectRoot, 'node_modules', FACEBOOK_EVENTS);
      const code = fs.readFileSync(file, 'utf8');
      const mended = code.replace(`${LOGGER}${ADVERTISING_ID}    }`, `${LOGGER}    }`);
      if (!mended.includes(`${LOGGER}    }`))
        throw new Error(`${FACEBOOK_EVENTS} has changed: see whether it still needs config/withMendedKits.js.`);
      fs.writeFileSync(file, mended);
      return changed;
    },
  ]);

/** Mends faults of installed kits in their source, until a version brings the mend. */
module.exports = (config) => withoutAdvertisingId(withMendedPods(config));
