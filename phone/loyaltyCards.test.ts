/*
 * Fills in two forms as a player would: one links a card with a code sent by mail, the other
 * upgrades the account through an identity check that asks for a licence. The card comes first,
 * and the server is told to ask for documents before the second form is opened. The helpers find
 * fields by label and wait for those that appear only in a later step.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { enterAsGuest, press } from './support/openApp';

const fill = async (values: Record<string, string>) => {
  // The fields are filled one after another in the order given, each as soon as it is on the
  // screen.
  for (const [label, value] of Object.entries(values)) fireEvent.changeText(await screen.findByLabelText(label), value);
};
/** Retries, because a form's button drops a press that follows the last one too closely. */
const submit = (name: string, nextField: string) =>
  waitFor(
    () => {
      // Presses only while the next field is missing, so a form that has already moved on is not
      // sent again. The interval of 2,000 ms keeps the presses far enough apart to count.
      if (!screen.queryByLabelText(nextField)) fireEvent.press(screen.getByRole('button', { name }));
      expect(screen.queryAllByLabelText(nextField).length).toBe(1);
    },
    { interval: 2000 },
  );

test('a phone links a card with a one-time password, and passes the identity check with a licence', async () => {
  const app = await enterAsGuest();
  const { queryParamProxy } = await import('#/services/navigation/queryParamProxy');
  await act(async () => queryParamProxy.setQueryParams({ m: 'LinkAccountForm' }));

  fireEvent.changeText(await screen.findByLabelText(/Number$/), '2345678901');
  fireEvent.changeText(screen.getByLabelText('Year'), '1990');
  for (const [list, row] of [
    ['Month', '05'],
    ['Day', '03'],
  ] as const) {
    // An untouched list shows its own name as its value, so the label to press reads `Month:
    // Month`.
    await press(screen.getByLabelText(`${list}: ${list}`));
    await press(screen.findByText(row));
  }
  await press(screen.getByRole('button', { name: 'LINK' }));
  const code = await screen.findByLabelText('One Time Password');
  // The code is read from the first mail the server lists, as the player would read it in the
  // mailbox.
  const [mail] = await app.operate<{ code: string }[]>('GET', 'mails');
  fireEvent.changeText(code, mail!.code);
  await press(screen.getByRole('button', { name: 'SUBMIT' }));
  await screen.findByText('Your card is linked. Welcome!');

  // This answer makes the check ask for the licence fields that `submit` waits for further down.
  await app.operate('PATCH', `players/${app.playerId}`, { identityAnswer: 'documents' });
  await act(async () => queryParamProxy.setQueryParams({ m: 'UpgradeAccountFlow' }));
  await fill({ 'First Name': 'Ada', 'Last Name': 'King', Address: 'abc' });
  await press(screen.getByLabelText(/^Date Of Birth/));
  await press(screen.findByText('2000'));
  await press(screen.getByRole('button', { name: 'OK' }));
  await press(screen.findByText('Enter Address Manually'));
  await fill({ 'Street Name': 'Mill' });
  await submit('VERIFY', 'Driver Licence Number');
  await fill({ 'Driver Licence Number': '111', 'Driver Licence Card Number': '222' });
  await submit('SUBMIT', 'Email');
  expect(app.complaints()).toEqual([]);
});
