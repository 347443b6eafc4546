/**
 * A script for Android's games, which blanks the page when the app goes to the background: React Native removes the view
 * only on return, and until then the game's music would play on. `document.open` removes the listeners of a game that asks
 * before it is left, which would stay otherwise.
 */
export const stopWhenHidden = `
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState !== 'hidden') return;
    document.open();
    location.replace('about:blank');
  });`;
