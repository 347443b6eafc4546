/*
 * Nests the providers around the app. The store is outermost because the layers below read it, and
 * PersistGate holds back AppInit until the persisted state is restored.
 */
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { Loading } from '#/components/notices/Loading';
import { NotificationProvider } from '#/components/notices/NotificationProvider';
import { App } from './App';
import { AppInit } from './consent/AppInit';
import { Retryable } from './Retryable';
import { persistor, store } from './store';
import { TutorialLayers } from './TutorialLayers';

/**
 * TutorialLayers and Loading are outside Retryable, so they stay mounted while its message
 * replaces App.
 */
export const AppRoot = () => (
  <Provider store={store}>
    <NotificationProvider>
      <PersistGate persistor={persistor}>
        <AppInit>
          <Retryable>
            <App />
          </Retryable>
          <TutorialLayers />
          <Loading layer />
        </AppInit>
      </PersistGate>
    </NotificationProvider>
  </Provider>
);
