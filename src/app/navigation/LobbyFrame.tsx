import { useLobbyRefresh } from '../../features/start/public';
import { ModalHost } from '../modals/ModalHost';
import type { Frame } from './activeScreen';

/** What surrounds every screen of the lobby. */
export const LobbyFrame: Frame = ({ children }) => {
  useLobbyRefresh();
  return (
    <>
      {children}
      <ModalHost />
    </>
  );
};
