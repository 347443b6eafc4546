import { generateRender } from '../../shared/editions';
import { customFontHelper } from '../../theme/customFontHelper';
import { palette } from '../../theme/palette';
import { responsiveFontSize as rf } from '../../theme/responsiveSize';
import { text } from '../../theme/themeStyles';

const { common, primary, secondary } = palette;

/** A browser would draw a ring through the label; the caret shows where one types. */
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

/** The looks of inputs. A field names the one it wants with `customClassName`. */
export const FormInputStyles = {
  /** A line to write on. */
  textField: text({
    ...letters,
    borderBottomWidth: 2,
    borderBottomColor: generateRender<string>({ default: primary[24], plix: secondary[9] }),
  }),
  /** Laid over it: letters that grow with the screen. */
  customTextField: text({
    fontSize: rf(16),
    lineHeight: rf(18),
    borderBottomWidth: rf(1),
    borderBottomLeftRadius: rf(1),
    borderBottomRightRadius: rf(1),
  }),
  /** Laid over it: a sheet to write on. */
  customTextArea: text({
    color: common[1],
    backgroundColor: common[33],
    borderRadius: rf(5),
    borderBottomWidth: 0,
    padding: rf(7),
    height: rf(120),
  }),
  transparentInput,
  transparentTesselcardInput: text({ ...transparentInput, fontSize: 17, lineHeight: 21, padding: 6 }),
  /** A plain ground without a line. */
  customInputText: text({ ...letters, backgroundColor: common[33], borderWidth: 0, borderRadius: 0 }),
};
