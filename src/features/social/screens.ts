export { PendingMessagePopup as GenericMessage } from './PendingMessagePopup';
export { Social } from './Social';
