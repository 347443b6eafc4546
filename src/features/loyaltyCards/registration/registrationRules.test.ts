/*
 * Runs the form's own submit order over one valid set of values: completeness is judged first, and
 * only complete values are searched for a malformed one. Each row changes a few values of ADA and
 * names the expected result, where undefined means that nothing is wrong.
 */
import { type CardValues, findMalformed, getFieldsObject, hasRequiredValues, isComplete } from './registrationRules';

const ADA = {
  firstname: 'Ada',
  lastname: 'King',
  email: 'a@b.cd',
  year: '1990',
  month: '3',
  day: '7',
  propertyId: '2',
};
/**
 * Only email and phone are shown, so the row with a PIN finds no field to check.
 */
const fields = getFieldsObject(
  (['email', 'phone'] as const).map((name) => ({ name, required: false, placeHolder: '' })),
);

test.each<[string, CardValues, string | undefined]>([
  ['an optional phone left empty', { phone: '' }, undefined],
  ['a short phone', { phone: '123' }, 'Invalid phone number'],
  ['a short phone of a child', { phone: '123', year: String(new Date().getFullYear() - 17) }, 'incomplete'],
  ['an address without its end', { email: 'a@b' }, 'Invalid email'],
  ['no address', { email: '' }, 'incomplete'],
  ['a wrong PIN in a hidden field', { pin: '1' }, undefined],
  ['no house picked', { propertyId: '' }, 'incomplete'],
  ['a two-digit year', { year: '90' }, 'incomplete'],
])('%s', (_name, changes, mistake) => {
  const values = { ...ADA, ...changes };
  // The order decides for the child: the phone is short too, but the age is tested first.
  expect(isComplete(values, fields, true) ? findMalformed(values, fields) : 'incomplete').toBe(mistake);
});

test('a required field that the form cannot draw leaves REGISTER alive', () => {
  const wanted = getFieldsObject(['firstname', 'nickname'].map((name) => ({ name, required: true, placeHolder: '' })));
  expect(hasRequiredValues(ADA, wanted)).toBe(true);
  expect(hasRequiredValues({ ...ADA, firstname: '' }, wanted)).toBe(false);
});
