/*
 * Builds the text style of a settings row, with a smaller font for long labels in some editions.
 */
import { generateRender } from '#/shared/editions';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { text } from '#/theme/themeStyles';

/**
 * Counted in characters and inclusive: a label of 25 takes `LONG_LABEL_SIZE`, one of 24 keeps
 * `SIZE`.
 */
const LONG_LABEL = 25;
const SIZE = 19;
/** These editions' translations are too long for a column. */
const LONG_LABEL_SIZE = generateRender({ default: SIZE, corvast: 12, tolve: 12 });

export const listButtonTextStyle = (label: string) =>
  text({
    fontWeight: '400',
    color: palette.common[1],
    letterSpacing: 0.7,
    fontSize: rf(label.length >= LONG_LABEL ? LONG_LABEL_SIZE : SIZE),
  });
