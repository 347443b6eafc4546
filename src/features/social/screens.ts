export { NotBuiltYet as GenericMessage } from '../../components/notices/NotBuiltYet';
export { GuestNotice as Social } from '../accounts/public';
