import { useId } from 'react';

/** An id for an SVG element that is unique on the page. */
export const useDrawingId = () => `drawing${useId().replaceAll(/\W/g, '')}`;
