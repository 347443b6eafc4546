import { tabletPhone } from './deviceChoice';
import { responsiveFontSize as rf } from './responsiveSize';

/** NaN for a missing text, so that every comparison is false. */
const lengthOf = (text?: string | null) => text?.length ?? Number.NaN;

/** Font sizes for fixed-size boxes: the longer the text, the smaller the font. */
export const termsModalHeaderfontSizeCalc = (text?: string | null) => {
  const length = lengthOf(text);
  return { fontSize: rf(length < 20 ? 19 : length < 30 ? 17 : 14) };
};

export const levelBarTitleFontSizeCalc = (text?: string | null) => ({ fontSize: rf(lengthOf(text) < 22 ? 14 : 11) });

export const dailyWheelCollectButtonFontSizeCalc = (text?: string | null) => ({
  fontSize: rf(lengthOf(text) > 8 ? 12 : 14),
});

export const tutorialTooltipFontSizeCalc = (text?: string | null) => {
  const length = lengthOf(text);
  return { fontSize: rf(length > 50 ? 9 : length < 40 ? tabletPhone(11, 12) : 11) };
};

export const corvastTutorialTooltipFontSizeCalc = (text?: string | null) => {
  const length = lengthOf(text);
  return { fontSize: rf(length > 50 ? 8 : length < 40 ? tabletPhone(10, 11) : 10) };
};

export const FTUEtooltipHeaderFontSizeCalc = (text?: string | null) => {
  const length = lengthOf(text);
  return { fontSize: rf(length > 28 ? 11 : length > 20 ? 12 : 14) };
};
