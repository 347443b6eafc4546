/*
 * Checks the emitter's order of calls, its one-time handlers and both ways of removing handlers.
 */
import { makeEventEmitter } from './eventEmitter';

/**
 * All handlers write to one list, so its order shows the order of calls across handlers, not just
 * their number.
 */
const makeHeard = () => {
  const emitter = makeEventEmitter<{ win: number; loss: number }>();
  const heard: string[] = [];
  const hear = (name: string) => (amount: number) => void heard.push(`${name} ${amount}`);
  return { emitter, heard, hear };
};

test('every handler of the name hears it at once, in the order of registration', () => {
  const { emitter, heard, hear } = makeHeard();
  emitter.on('win', hear('first'));
  emitter.once('win', hear('once'));
  emitter.on('win', hear('last'));
  emitter.on('loss', hear('loss'));
  emitter.emit('win', 1);
  emitter.emit('win', 2);
  expect(heard).toEqual(['first 1', 'once 1', 'last 1', 'first 2', 'last 2']);
});

// The second emit must add nothing: `off` without a handler has cleared the name, while the first
// `off` took only the waiting one.
test('handlers go one by one, waiting ones too, or all of a name', () => {
  const { emitter, heard, hear } = makeHeard();
  const [first, second] = [hear('first'), hear('second')];
  emitter.once('win', first);
  emitter.on('win', second);
  emitter.off('win', first);
  emitter.emit('win', 1);
  emitter.off('win');
  emitter.emit('win', 2);
  expect(heard).toEqual(['second 1']);
});
