import { useEffect } from 'react';
import { NavStateKeys, setNavState } from '#/state/interface';
import { store } from '#/state/store';

/** Hides the lobby's bottom bar while the calling screen is mounted, unless `hides` is false. */
export const useNavState = (hides = true) => {
  useEffect(() => {
    if (!hides) return undefined;
    store.dispatch(setNavState(NavStateKeys.HIDE_BOTTOM));
    return () => void store.dispatch(setNavState(NavStateKeys.NO_HIDE));
  }, [hides]);
};
