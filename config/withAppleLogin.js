const { withPodfile } = require('expo/config-plugins');

/** Runs at each `pod install`: a change made only once would be lost with the next `npm ci`. */
const STEP = `
# Apple's log-in would end an app that has no key window, and with scenes there may be none: ask the scene instead,
# on the main queue.
apple_login = File.join(__dir__, '../node_modules/expo-apple-authentication/ios/AppleAuthenticationRequest.swift')
code = File.read(apple_login)
{
  'guard let window = UIApplication.shared.keyWindow else {' => 'guard let window = SceneGeometry.keyWindow() else {',
  '  authController?.performRequests()' => '  DispatchQueue.main.async { self.authController?.performRequests() }'
}.each do |old_line, new_line|
  unless code.include?(old_line) || code.include?(new_line)
    raise 'expo-apple-authentication has changed: see whether it still needs config/withAppleLogin.js.'
  end
  code = code.sub(old_line, new_line)
end
File.write(apple_login, code)
`;

/** Keeps Apple's log-in from ending the app on iOS. */
module.exports = (config) =>
  withPodfile(config, (changed) => {
    if (!changed.modResults.contents.includes(STEP)) changed.modResults.contents += STEP;
    return changed;
  });
