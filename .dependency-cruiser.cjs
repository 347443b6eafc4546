/** The rooms of the house, highest first: a room may use those behind it, never those before it. */
const ROOMS = ['app', 'features', 'components', 'theme', 'services', 'state', 'platform', 'shared'];
const NATIVE =
  'expo-(audio|apple|device|iap|notif|track|video)|react-native-(apps|fbsdk|keychain|webview)|@react-native-(async|comm|fire|google)';
const rule = (name, from, to) => ({ name, severity: 'error', from, to });
const rooms = (names) => `^src/(${names.join('|')})/`;

module.exports = {
  options: {
    doNotFollow: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
  },
  forbidden: [
    rule('no-cycles', {}, { circular: true }),
    ...ROOMS.slice(1).map((room, at) =>
      rule(
        `${room}-looks-down`,
        { path: rooms([room]), pathNot: '\\.test\\.' },
        { path: rooms(ROOMS.slice(0, at + 1)) },
      ),
    ),
    rule(
      'features-meet-in-public',
      { path: '^src/(?:app|features/([^/]+))/' },
      { path: '^src/features/', pathNot: ['^src/features/$1/', '/public\\.ts$'] },
    ),
    rule(
      'native-stays-in-platform',
      { path: '^src/', pathNot: '^src/platform/' },
      { path: `node_modules/(${NATIVE})` },
    ),
  ],
};
