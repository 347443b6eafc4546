export { registerNewCardApi } from './registerNewCardApi';
