export { friendsInviteApi } from './friendsInviteApi';
