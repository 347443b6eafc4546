export { eventsApi, getEvents } from './eventsApi';
export { eventsEntryMiddleware } from './eventsEntryMiddleware';
export { sendEventsEvent } from './sendEventsEvent';
export { sendEventsNotice } from './sendEventsNotice';
export { useEventsAssets } from './useEventsAssets';
