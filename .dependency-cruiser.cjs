const { readdirSync } = require('node:fs');

/** The layers of `src/`, highest first: a layer may import those after it, never those before it. */
const LAYERS = ['app', 'features', 'components', 'theme', 'services', 'state', 'platform', 'shared'];
/** The features, highest first: each may import only those after it, so there are no cycles between their folders. */
const FEATURES = [
  'lobby',
  'actionCommands',
  'settings',
  'loyaltyCards',
  'social',
  'rewardCenter',
  'shop',
  'gameHost',
  'start',
  'bonuses',
  'games',
  'events',
  'missions',
  'offers',
  'accounts',
];
const NATIVE =
  'expo-(audio|apple|device|file-system|iap|notif|track|video)|react-native-(apps|fbsdk|keychain|webview)|@react-native-(async|comm|fire|google)';
const rule = (name, from, to) => ({ name, severity: 'error', from, to });
const layers = (names) => `^src/(${names.join('|')})/`;
const features = (names) => `^src/features/(${names.join('|')})/`;

const unlisted = readdirSync(`${__dirname}/src/features`).filter((name) => !FEATURES.includes(name));
if (unlisted.length > 0) throw new Error(`These features need a place in FEATURES: ${unlisted.join(', ')}`);

module.exports = {
  options: {
    doNotFollow: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
  },
  forbidden: [
    rule('no-cycles', {}, { circular: true }),
    ...LAYERS.slice(1).map((layer, at) =>
      rule(
        `${layer}-looks-down`,
        { path: layers([layer]), pathNot: '\\.test\\.' },
        { path: layers(LAYERS.slice(0, at + 1)) },
      ),
    ),
    ...FEATURES.slice(1).map((feature, at) =>
      rule(
        `${feature}-uses-lower-features`,
        { path: features([feature]), pathNot: '\\.test\\.' },
        { path: features(FEATURES.slice(0, at + 1)) },
      ),
    ),
    rule(
      'screens-only-through-chunks',
      { pathNot: '^src/app/chunks\\.ts$' },
      { path: '^src/features/[^/]+/screens\\.ts$' },
    ),
    rule('screens-come-late', {}, { path: '^src/features/[^/]+/screens\\.ts$', dynamic: false }),
    rule(
      'features-meet-in-public',
      { path: '^src/(?:app|features/([^/]+))/' },
      { path: '^src/features/', pathNot: ['^src/features/$1/', '^src/features/[^/]+/(public|screens)\\.ts$'] },
    ),
    // The back-end runs without the bundler that makes an edition's modules, so it would not start.
    rule(
      'backend-needs-no-bundler',
      { path: '^backend/', pathNot: '\\.test\\.' },
      { path: '^src/shared/buildConfig', reachable: true },
    ),
    rule(
      'native-stays-in-platform',
      { path: '^src/', pathNot: '^src/platform/' },
      { path: `node_modules/(${NATIVE})` },
    ),
  ],
};
