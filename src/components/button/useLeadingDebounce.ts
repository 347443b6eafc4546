import { useState } from 'react';
import { leadingDebounce } from '#/shared/debounce';

/** A `leadingDebounce` that lives as long as the component: `onPress={() => debounce(collect)}`. */
export const useLeadingDebounce = (quietMs: number) => useState(() => leadingDebounce(quietMs))[0];
