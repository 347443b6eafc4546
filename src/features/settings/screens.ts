export { NotBuiltYet as CheatMenu, NotBuiltYet as Settings } from '../../components/notices/NotBuiltYet';
