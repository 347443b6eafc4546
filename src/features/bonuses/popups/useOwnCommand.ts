import { useState } from 'react';
import { type CommandKind, findCommand } from '../../../state/actionCommands';
import { useAppSelector } from '../../../state/store';

/**
 * The command that a popup answers and clears: the running one, if it is of the popup's kind. A popup that a reload has
 * opened has none, until the runner starts one while it is still open.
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
