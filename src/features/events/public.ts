export { eventsApi } from './eventsApi';
