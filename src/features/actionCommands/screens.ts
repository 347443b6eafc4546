export { NotBuiltYet as DynamicPopups, NotBuiltYet as SneakPeekOnboarding } from '../../components/notices/NotBuiltYet';
