export { eventsApi } from './eventsApi';
export { eventsEntryMiddleware } from './eventsEntryMiddleware';
