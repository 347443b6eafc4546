/*
 * Types into an autocomplete field and checks what it asks the server, what it lists and what it
 * emits. `fetch` is replaced by `answer`, which passes requests to the backend's server running in
 * the same process, so the replies come from its own routes. While `isHolding` is set, replies
 * wait in `held` until a test releases them, which lets the tests choose the order of arrival.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { FastifyInstance } from 'fastify';
import { Provider } from 'react-redux';
import { makeStore } from '#/app/store/store';
import { Validators } from '#/shared/validators';
import { makeServer } from '../../../backend/server';
import { AutoFormInput } from './AutoFormInput';
import { FormInputTypes } from './FormInputTypes';

let server: FastifyInstance;
let asked: string[];
/** Functions that release the held replies, by request. */
let held: Record<string, () => void>;
/**
 * Read after the server has replied, so setting it also holds requests that are already on their
 * way.
 */
let isHolding: boolean;

const emitInput = jest.fn();
const emitLayoutChange = jest.fn();

const answer = async (address: string) => {
  const { pathname, search, searchParams } = new URL(address);
  asked.push(pathname + search);
  const reply = await server.inject(pathname + search);
  if (isHolding) {
    await new Promise<void>((resolve) => {
      // Searches are held under their text. The request that follows a pick has no `query` and is
      // held under "format".
      held[searchParams.get('query') ?? 'format'] = resolve;
    });
  }
  return { ok: reply.statusCode === 200, json: async () => reply.json() };
};

const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } });
const match = (name: RegExp) => screen.findByRole('button', { name });
/**
 * Reads the buttons on the screen; an empty result means that no suggestions are listed.
 */
const matches = () => screen.queryAllByRole('button').map(({ textContent }) => textContent);
const arrived = (text: string) => waitFor(() => expect(held[text]).toBeDefined());
/**
 * Waits one more turn of the event loop inside `act`, so that the steps after the reply and their
 * state updates are done before a test looks.
 */
const release = (text: string) =>
  act(async () => {
    held[text]!();
    await new Promise(setImmediate);
  });
const last = () => emitInput.mock.lastCall[0] as { value: object; validated: boolean };

beforeAll(async () => {
  server = await makeServer();
});
afterAll(() => server.close());

beforeEach(() => {
  asked = [];
  held = {};
  isHolding = false;
  // Has to come before the rendering, or calls made while mounting would be wiped out.
  jest.resetAllMocks();
  globalThis.fetch = answer as unknown as typeof fetch;
  render(
    <Provider store={makeStore()}>
      <AutoFormInput
        type={FormInputTypes.AUTOCOMPLETE}
        validator={Validators.NOT_EMPTY}
        hasAutocompleteToggle
        emitInput={emitInput}
        emitLayoutChange={emitLayoutChange}
      />
    </Provider>,
  );
});

test('asks from the fifth character on, and a shorter text empties the list', async () => {
  type('12 c');
  type('12 ch');
  await match(/Ballarat/);
  // "12 c" has four characters and asks nothing; "12 ch" has five and causes the one request.
  expect(asked).toEqual(['/capture/address/v2/search?auth-token=none&query=12%20ch&country=AUS']);
  type('12 c');
  await waitFor(() => expect(matches()).toEqual([]));
  expect(asked).toHaveLength(1);
});

test('an address counts once it is picked, in its parts, and no longer when one types on', async () => {
  type('3/12 church street ball');
  // Typed text satisfies the validator, but the value stays empty until a suggestion is picked.
  expect(last()).toMatchObject({ value: {}, validated: true });
  fireEvent.click(await match(/Ballarat/));
  await waitFor(() => expect(last().value).toHaveProperty('components'));
  const { components } = last().value as { components: object[] };
  // The parts arrive as a list of objects, merged into one here to compare them regardless of
  // their order.
  expect(Object.assign({}, ...components)).toMatchObject({
    subBuilding1: '3',
    streetNumber1: '12',
    provinceCode1: 'VIC',
  });
  expect(components.at(-1)).toEqual({ manual: false });
  expect(matches()).toEqual([]);
  type('3/12 church street, ballarat east');
  expect(last().value).toEqual({});
});

test('a slow answer to an older text never replaces newer matches', async () => {
  isHolding = true;
  type('12 ch');
  type('12 church street new');
  await arrived('12 ch');
  await arrived('12 church street new');
  // The newer search is answered first, so the reply to "12 ch" comes last and must be ignored.
  await release('12 church street new');
  expect(matches()).toEqual(['12 Church Street, Newcastle NSW 2300']);
  await release('12 ch');
  expect(matches()).toEqual(['12 Church Street, Newcastle NSW 2300']);
});

test('matches do not come back after one is picked, nor does a picked address after one types on', async () => {
  type('12 ch');
  const newcastle = await match(/Newcastle/);
  isHolding = true;
  type('12 chu');
  // The search for "12 chu" is still on its way when a row of the earlier list is picked. Its
  // reply arrives after the pick and must not open the list again.
  await arrived('12 chu');
  fireEvent.click(newcastle);
  await arrived('format');
  await release('format');
  await release('12 chu');
  expect(matches()).toEqual([]);
  expect(last().value).toHaveProperty('components');

  isHolding = false;
  type('12 chu');
  const again = await match(/Newcastle/);
  // Forgets the earlier "format" entry; otherwise `arrived` would find it and not wait for the new
  // request.
  held = {};
  isHolding = true;
  fireEvent.click(again);
  await arrived('format');
  type('1');
  // The picked address arrives after another character was typed, so the value must stay empty.
  await release('format');
  expect(last().value).toEqual({});
});

test('where nothing matches, the way to the manual fields is offered', async () => {
  expect(screen.queryByText('Enter Address Manually')).toBeNull();
  type('nowhere at all');
  fireEvent.click(await match(/enter address manually/));
  // Picking the row for manual entry emits the toggle and clears the text. The separate "Enter
  // Address Manually" control, absent at first, is there from then on and emits a second time.
  expect(emitLayoutChange.mock.calls).toEqual([['toggleAutocomplete']]);
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('');
  fireEvent.click(screen.getByText('Enter Address Manually'));
  expect(emitLayoutChange).toHaveBeenCalledTimes(2);
});

test('without a connection the matches stay and can be picked again', async () => {
  type('12 ch');
  const row = await match(/Ballarat/);
  globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'));
  // The async `act` gives the rejected request time to settle before the checks.
  await act(async () => void fireEvent.click(row));
  expect(last().value).toEqual({});
  expect(matches()).toHaveLength(3);
});
