/** Browsers let a script close only windows that a script opened. Otherwise this navigates to a blank page. */
export const closeApp = () => {
  window.close();
  window.location.replace('about:blank');
};
