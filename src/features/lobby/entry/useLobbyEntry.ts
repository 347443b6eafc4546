import { useCallback, useEffect, useRef, useState } from 'react';
import { ActionsInterface } from '#/features/actionCommands/public';
import { claimPendingMessages, useLinkFailureNotice } from '#/features/bonuses/public';
import { selectStartData } from '#/features/start/public';
import { Routes } from '#/shared/routes';
import { store, useAppSelector } from '#/state/store';
import { enterLobby, greetAgain, isEntryCommand, isWelcomed } from './lobbyEntry';

/** A wait for a visible tooltip, which may belong to the last command. */
const TOOLTIP_MS = 4000;

const useLeftRooms = (routeName: string) => {
  const lastRoute = useRef(routeName);
  useEffect(() => {
    const left = lastRoute.current;
    lastRoute.current = routeName;
    if (left !== routeName && left !== Routes.Home && routeName !== Routes.Game && isWelcomed()) void greetAgain();
  }, [routeName]);
};

const claimQueuedLinks = () => {
  // Ignored: `useLinkFailureNotice` shows the failure, and the link stays queued.
  if (isWelcomed()) claimPendingMessages(store.getState().pendingMessages).catch(() => {});
};

/** Claims bonus links at once if they arrive while the player is in the lobby. */
const useLaterMessages = () => {
  const messages = useAppSelector(({ pendingMessages }) => pendingMessages);
  const count = useRef(messages.length);
  useEffect(() => {
    const isMore = messages.length > count.current;
    count.current = messages.length;
    if (isMore) claimQueuedLinks();
  }, [messages]);
  useLinkFailureNotice(claimQueuedLinks);
};

/** Runs the lobby's welcome sequence and the server's action commands. */
export const useLobbyEntry = (routeName: string, isLoading: boolean) => {
  const startData = useAppSelector(selectStartData);
  const commands = useAppSelector(({ actionCommands }) => actionCommands.actions);
  const isHeldBack = useAppSelector(({ properties }) => Boolean(properties.data.isTermsUpdated));
  const hasTooltip = useAppSelector(({ tooltip }) => tooltip.shouldShowTooltip);
  const [isDone, setIsDone] = useState(isWelcomed);
  const isOnHome = routeName === Routes.Home;

  const welcome = useCallback(() => {
    if (!isLoading) void enterLobby().finally(() => setIsDone(isWelcomed()));
  }, [isLoading]);
  // A change of any of these can make a welcome due.
  useEffect(welcome, [welcome, startData, commands, isOnHome]);
  // A tooltip postpones the welcome, and the game tutorial ends with one.
  useEffect(() => {
    if (!hasTooltip) welcome();
  }, [welcome, hasTooltip]);

  useLeftRooms(routeName);
  useLaterMessages();

  const mayRun = !isLoading && !isHeldBack && (isDone || commands.some(isEntryCommand));
  const runCommand = useCallback(() => {
    if (!mayRun) return undefined;
    const isTooltipShown = store.getState().tooltip.shouldShowTooltip;
    const timer = setTimeout(() => ActionsInterface(routeName), isTooltipShown ? TOOLTIP_MS : 0);
    return () => clearTimeout(timer);
  }, [mayRun, routeName]);
  useEffect(runCommand, [runCommand, commands]);
};
