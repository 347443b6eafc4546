export { missionsApi } from './missionsApi';
