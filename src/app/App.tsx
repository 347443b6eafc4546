import { AppContainer } from './navigation/AppContainer';

export const App = () => <AppContainer onRouteChange={() => {}} />;
