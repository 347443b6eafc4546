/*
 * Surrounds the active lobby room with what all rooms share: purchases, overlay, popups and
 * tooltip. The route name drives the refresh of the lobby's data, and the resulting loading flag
 * holds back the start-up mark and the prefetching, and is passed on to the overlay. Updated terms
 * take the place of the overlay and the room in it.
 */
import { useEffect } from 'react';
import { ModalHost } from '#/app/modals/ModalHost';
import { useMoment } from '#/app/moments';
import { useFetchAhead } from '#/app/useFetchAhead';
import { UpdateTerms } from '#/features/accounts/public';
import { GlobalTooltip, keepUserTokenInDevice, LobbyOverlay, useLobbyEntry } from '#/features/lobby/public';
import { PurchaseProvider } from '#/features/shop/public';
import { useAppState, useLobbyRefresh } from '#/features/start/public';
import { systemBars } from '#/platform/systemBars';
import { useLateTexts } from '#/services/texts/useTexts';
import { useAppSelector } from '#/state/store';
import type { Frame } from './activeScreen';

/**
 * Looks up `hide` at each call, so a test can replace it after this module has loaded.
 */
const hideBars = () => systemBars.hide();

/**
 * The braces matter: an effect must not return the promise, which React would take for a clean-up
 * function.
 */
const keepSession = () => {
  keepUserTokenInDevice().catch(() => {
    // Ignored: without the secure store the player has to sign in manually.
  });
};

/** Saves the current session on the device, so that the player can be signed in again later. */
const useKeptSession = () => {
  const { token, lastLoginInfo } = useAppSelector((state) => state.token);
  const restartToken = useAppSelector(({ restart }) => restart.token);
  const { playerId, casinoId, casinoIdStatus } = useAppSelector(({ playerInfo }) => playerInfo);
  // `keepSession` takes no arguments. The list only names the state whose change makes another
  // save necessary.
  useEffect(keepSession, [token, restartToken, playerId, casinoId, casinoIdStatus, lastLoginInfo.loginMethod]);
};

/** The frame around every lobby screen. */
export const LobbyFrame: Frame = ({ routeName, children }) => {
  const isLoading = useLobbyRefresh(routeName);
  useLobbyEntry(routeName, isLoading);
  useKeptSession();
  useLateTexts();
  const { current } = useAppState();
  useEffect(hideBars, [current]);
  const hasGames = useAppSelector(({ slotGames }) => slotGames.gameList.length > 0);
  // A finished refresh is not enough: with an empty game list the milestone has not been reached.
  useMoment('lobby', !isLoading && hasGames);
  useFetchAhead(!isLoading);

  const hasNewTerms = useAppSelector(({ properties }) => Boolean(properties.data.isTermsUpdated));

  // With new terms the room is not rendered at all, while the popup host stays mounted and is told
  // to hold back.
  return (
    <PurchaseProvider>
      {hasNewTerms ? (
        <UpdateTerms />
      ) : (
        <LobbyOverlay routeName={routeName} isLoading={isLoading}>
          {children}
        </LobbyOverlay>
      )}
      <ModalHost isHeldBack={hasNewTerms} />
      <GlobalTooltip />
    </PurchaseProvider>
  );
};
