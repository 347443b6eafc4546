export { NotBuiltYet as EventsScreen } from '../../components/notices/NotBuiltYet';
