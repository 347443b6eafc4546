/*
 * Checks how `findCommand` chooses between queued commands of one kind.
 */
import { type ActionCommand, findCommand } from './actionCommands';

const modal = (uuid: string, modalType: string) => ({ uuid, actionType: 'DISPLAY_MODAL', modal: { modalType } });
/**
 * Two wheels that differ only in `uuid` show whether the started one is preferred to the first.
 */
const [bonus, wheel, nextWheel] = [modal('1', 'WELCOME_BONUS'), modal('2', 'DAILY_WHEEL'), modal('3', 'DAILY_WHEEL')];

// Columns: case name, queue, command started last, expected result. A started command counts only
// while it is queued and of the requested kind.
test.each<[string, ActionCommand[], ActionCommand | null, ActionCommand | undefined]>([
  ['the one that was started', [bonus, wheel, nextWheel], nextWheel, nextWheel],
  ['the first of its kind when another kind was started', [bonus, wheel, nextWheel], bonus, wheel],
  ['no command of another type that carries a modal', [{ ...wheel, actionType: 'NOTIFICATION' }], null, undefined],
  ['none when the started one has left the queue', [bonus], wheel, undefined],
])('the wheel finds %s', (_what, actions, lastActionExecuted, expected) => {
  const state = { actionCommands: { actions, lastActionExecuted, actionsLoading: false } };
  expect(findCommand(state, 'DAILY_WHEEL')).toBe(expected);
});
