export { makeCheatMenu } from './cheats/CheatMenu';
export { Settings } from './Settings';
