import type { MeasureInApp } from './types';

/** `public/index.html` scales and centres the page's body when the window changes. */
export const measureInApp: MeasureInApp = (view, tell) =>
  view?.measureInWindow((x, y, width, height) => {
    const { left, top, width: shownWidth } = document.body.getBoundingClientRect();
    const scale = shownWidth / document.body.offsetWidth || 1;
    tell((x - left) / scale, (y - top) / scale, width / scale, height / scale);
  });
