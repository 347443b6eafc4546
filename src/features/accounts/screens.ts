export { ForgotPassword } from './emailLogin/ForgotPassword';
export { Login } from './emailLogin/Login';
export { Signup } from './signUp/Signup';
export { SignupScreen } from './signUp/SignupScreen';
export { SSOLogin } from './sso/SSOLogin';
