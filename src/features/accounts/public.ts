export { AUTH_TYPES } from './authTypes';
export { linkGuestAccountApi } from './linkGuestAccountApi';
export { loginApi, postLogin } from './loginApi';
export { postLoginActions, sendMemberAccountLinkedEvent } from './loginTracking';
export { oneTimePasswordApi } from './oneTimePasswordApi';
export { signupApi } from './signupApi';
export { clearKeychainSavedData, readStoredCredential, type StoredCredential } from './storedCredential';
