import { generateRender } from '#/shared/editions';
import { customFontHelper } from '#/theme/customFontHelper';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { text } from '#/theme/themeStyles';

const { common, primary, secondary } = palette;

/** The browser's focus ring would cross the label; the caret already shows the focus. */
const noRing = text({ outlineStyle: 'solid', outlineWidth: 0 });

const letters = text({
  ...noRing,
  ...customFontHelper(),
  color: common[1],
  fontSize: 22,
  lineHeight: 24,
  minHeight: 24,
  padding: 3,
});

const transparentInput = text({
  ...noRing,
  ...customFontHelper(),
  color: common[1],
  backgroundColor: common[33],
  borderWidth: 1,
  borderColor: common[33],
  borderRadius: 3,
  fontSize: 18,
  lineHeight: 24,
  minHeight: 24,
  padding: 8,
  marginHorizontal: 10,
});

/** Input styles. A field selects one with `customClassName`. */
export const FormInputStyles = {
  /** An underlined input. */
  textField: text({
    ...letters,
    borderBottomWidth: 2,
    borderBottomColor: generateRender<string>({ default: primary[24], plix: secondary[9] }),
  }),
  /** Applied over `textField`: a font size that scales with the screen. */
  customTextField: text({
    fontSize: rf(16),
    // A browser cuts off the descenders at the line's edge.
    lineHeight: rf(21),
    // The same height as with padding, inside which a browser would cut off the descenders.
    paddingVertical: 0,
    minHeight: rf(19) + 6,
    borderBottomWidth: rf(1),
    borderBottomLeftRadius: rf(1),
    borderBottomRightRadius: rf(1),
  }),
  /** Applied over `textField`: a multi-line text area. */
  customTextArea: text({
    color: common[1],
    backgroundColor: common[33],
    borderRadius: rf(5),
    borderBottomWidth: 0,
    paddingHorizontal: rf(7),
    paddingVertical: rf(7),
    height: rf(120),
  }),
  transparentInput,
  transparentTesselcardInput: text({ ...transparentInput, fontSize: 17, lineHeight: 21, padding: 6 }),
  /** A plain background without an underline. */
  customInputText: text({ ...letters, backgroundColor: common[33], borderWidth: 0, borderRadius: 0 }),
};
