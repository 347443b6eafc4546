import { setSidebarState } from '../../state/interface';
import { store } from '../../state/store';

/** Asks an open side menu to close: any change of the flag does, whatever its value. */
export const closeSideMenu = () => store.dispatch(setSidebarState(!store.getState().sidebarState.sidebarState));
