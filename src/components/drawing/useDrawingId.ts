import { useId } from 'react';

/** A name for a part of a drawing that no other drawing on the page has. */
export const useDrawingId = () => `drawing${useId().replaceAll(/\W/g, '')}`;
