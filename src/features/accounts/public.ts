export { linkGuestAccountApi } from './linkGuestAccountApi';
export { loginApi } from './loginApi';
export { signupApi } from './signupApi';
export { oneTimePasswordApi } from './oneTimePasswordApi';
