export { NotBuiltYet as MissionsScreen } from '../../components/notices/NotBuiltYet';
