export { keepUserTokenInDevice } from './keepUserTokenInDevice';
export { LobbyOverlay } from './LobbyOverlay';
export { GlobalTooltip } from './tooltip/GlobalTooltip';
export { useLobbyEntry } from './entry/useLobbyEntry';
