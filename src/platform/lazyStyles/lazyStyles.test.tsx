import { render, screen } from '@testing-library/react';
import { StyleSheet, View } from 'react-native';
import '.';

/** Whether the page's style sheet has a rule with this text. */
const isCompiled = (text: string) =>
  Array.from(document.styleSheets)
    .flatMap(({ cssRules }) => Array.from(cssRules))
    .some(({ cssText }) => cssText.includes(text));

test('a style is compiled when it is first read, and looks as it would have', () => {
  const styles = StyleSheet.create({ shown: { width: 1234 }, hidden: { width: 4321 } });
  expect(isCompiled('1234px')).toBe(false);
  render(<View testID="box" style={[styles.shown, { height: 5 }]} />);
  expect(isCompiled('1234px')).toBe(true);
  expect(isCompiled('4321px')).toBe(false);
  expect(getComputedStyle(screen.getByTestId('box'))).toMatchObject({ width: '1234px', height: '5px' });
  // A new object for each read would re-render whatever compares its styles.
  expect(styles.shown).toBe(styles.shown);
  expect(Object.keys({ ...styles })).toEqual(['shown', 'hidden']);
});
