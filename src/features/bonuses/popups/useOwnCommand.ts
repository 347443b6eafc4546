import { useState } from 'react';
import { type CommandKind, findCommand } from '#/state/actionCommands';
import { useAppSelector } from '#/state/store';

/**
 * The server command that opened the popup, for it to answer and clear. A popup that was opened by a page reload has
 * none, unless the runner starts its command while it is open.
 */
export const useOwnCommand = (routeName: string, kind: CommandKind) => {
  const isOpen = useAppSelector(({ modal }) => modal.modal === routeName);
  const running = useAppSelector((state) => {
    const command = findCommand(state, kind);
    return command?.uuid === state.actionCommands.lastActionExecuted?.uuid ? command : undefined;
  });
  const [own, setOwn] = useState({ command: running, isFinal: false });
  if (!own.isFinal && (own.command || !isOpen)) setOwn({ ...own, isFinal: true });
  else if (!own.isFinal && running) setOwn({ command: running, isFinal: true });
  return own.command;
};
