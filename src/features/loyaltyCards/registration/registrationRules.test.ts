import { type CardValues, getFieldsObject, isValidRegistration } from './registrationRules';

const ADA = {
  firstname: 'Ada',
  lastname: 'King',
  email: 'a@b.cd',
  year: '1990',
  month: '3',
  day: '7',
  propertyId: '2',
};
const fields = getFieldsObject([{ name: 'phone', required: false, placeHolder: '' }]);

test.each<[string, CardValues, boolean]>([
  ['an optional phone left empty', { phone: '' }, true],
  ['a short phone', { phone: '123' }, false],
  ['a wrong PIN in a hidden field', { pin: '1' }, true],
  ['no house picked', { propertyId: '' }, false],
  ['a two-digit year', { year: '90' }, false],
])('%s', (_name, changes, isValid) => expect(isValidRegistration({ ...ADA, ...changes }, fields, true)).toBe(isValid));
