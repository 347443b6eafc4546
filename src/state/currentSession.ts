import { store } from './store';

/** Empty while nobody is signed in. */
export const sessionToken = () => store.getState().token.token;

/** Like `watchPlayer`, but a session restart counts as a change too. */
export const watchSession = () => {
  const watched = sessionToken();
  return () => watched === sessionToken();
};
