export { dailyWheelApi } from './dailyWheelApi';
