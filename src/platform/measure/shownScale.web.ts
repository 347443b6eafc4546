/** By how much `public/index.html` enlarges the app to fit the window. */
export const shownScale = () => document.body.getBoundingClientRect().width / document.body.offsetWidth || 1;
