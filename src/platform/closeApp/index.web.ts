/** A page may close only windows that pages have opened. Where it may not, it leaves an empty one. */
export const closeApp = () => {
  window.close();
  window.location.replace('about:blank');
};
