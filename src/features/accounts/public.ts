export { AUTH_TYPES } from './authTypes';
export { linkGuestAccountApi } from './linkGuestAccountApi';
export { loginApi, postLogin } from './loginApi';
export { postLoginActions, sendMemberAccountLinkedEvent } from './loginTracking';
export { oneTimePasswordApi } from './oneTimePasswordApi';
export { resumeSession } from './resumeSession';
export { signInOnce } from './signInOnce';
export { signupApi } from './signupApi';
export {
  clearKeychainSavedData,
  emptyStoredCredential,
  readStoredCredential,
  writeStoredCredential,
} from './storedCredential';
export { clearUserData } from './clearUserData';
export { forgetPlayer } from './forgetPlayer';
export { getPlayerProfile, type PlayerProfile } from './getPlayerProfile';
export { type CallResult, PlayerAccountService } from './PlayerAccountService';
export { readSignOnCode } from './sso/readSignOnCode';
export { type SignupProps, StartScreen } from './start/StartScreen';
export { SessionExpired, SessionExpiredPopup } from './sessionExpired/SessionExpired';
export { GuestNotice } from './linkGuest/GuestNotice';
export { DefaultLinkGuestAccount, LinkGuestAccount } from './linkGuest/LinkGuestAccount';
export { UpdateTerms } from './updateTerms/UpdateTerms';
