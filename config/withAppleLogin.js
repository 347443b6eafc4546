const { withPodfile } = require('expo/config-plugins');

/** Runs at each `pod install`: a change made only once would be lost with the next `npm ci`. */
const STEP = `
# Apple's log-in would end an app that has no key window, and with scenes there may be none: ask the scene instead.
apple_login = File.join(__dir__, '../node_modules/expo-apple-authentication/ios/AppleAuthenticationRequest.swift')
old_line = 'guard let window = UIApplication.shared.keyWindow else {'
new_line = 'guard let window = SceneGeometry.keyWindow() else {'
code = File.read(apple_login)
unless code.include?(old_line) || code.include?(new_line)
  raise 'expo-apple-authentication has changed: see whether it still needs config/withAppleLogin.js.'
end
File.write(apple_login, code.sub(old_line, new_line))
`;

/** Keeps Apple's log-in from ending the app on iOS. */
module.exports = (config) =>
  withPodfile(config, (changed) => {
    if (!changed.modResults.contents.includes(STEP)) changed.modResults.contents += STEP;
    return changed;
  });
