export { EventsScreen } from './screen/EventsScreen';
