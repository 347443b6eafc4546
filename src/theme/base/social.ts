/*
 * Sizes and colours the texts of the `Social` group, with tablet or phone values fixed as the
 * module loads.
 */
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { wp } from '#/theme/responsiveSize';
import { box, text } from '#/theme/themeStyles';

const { common } = palette;

/**
 * Spread into the three row texts, which add only their size and weight. The shadow, one point
 * right and down, keeps the letters apart from a picture behind them.
 */
const onPicture = {
  color: common[1],
  textShadowColor: common[0],
  textShadowOffset: { width: 1, height: 1 },
  textShadowRadius: 3,
};

export const social = {
  Social: {
    HeaderTitle: text({
      fontSize: wp(tabletPhone(2.5, 2)),
      fontWeight: '700',
      colorStop1: 'rgb(247,238,209)',
      colorStop2: 'rgb(223,195,111)',
    }),
    Text: text({ color: common[1], textAlign: 'center' }),
    RowTitle: text({ ...onPicture, fontSize: tabletPhone(wp(2.6), 14), fontWeight: '700' }),
    RowAmount: text({ ...onPicture, fontSize: tabletPhone(24, 18), fontWeight: '700' }),
    RowSubtitle: text({ ...onPicture, fontSize: tabletPhone(wp(1.8), 10), fontWeight: '600' }),
    RowVeil: box({ backgroundColor: common[35] }),
  },
};
