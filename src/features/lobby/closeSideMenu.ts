import { setSidebarState } from '#/state/interface';
import { store } from '#/state/store';

/** Closes the side menu by toggling a flag: the menu reacts to any change, not to the value. */
export const closeSideMenu = () => store.dispatch(setSidebarState(!store.getState().sidebarState.sidebarState));
