export { actionCommandsApi } from './actionCommandsApi';
