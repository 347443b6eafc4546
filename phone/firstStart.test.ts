import { screen } from '@testing-library/react-native';
import { enterAsGuest, press } from './support/openApp';
import { undrawable } from './support/undrawable';

test('a guest gets from the first start into a game', async () => {
  const app = await enterAsGuest();
  await press(screen.findByLabelText('Pearl Hollow'));
  expect((await screen.findByTestId('web-view')).props.source.html).toContain('/games/play/1#');
  expect(undrawable()).toEqual([]);
  expect(app.complaints()).toEqual([]);
});
