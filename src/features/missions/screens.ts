export { MissionsScreen } from './screen/MissionsScreen';
