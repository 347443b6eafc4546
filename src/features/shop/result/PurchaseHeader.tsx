/*
 * Provides the title of the purchase result in two looks, a gradient title above a divider or
 * plain text on the frame's bar, and picks one by edition. The divider is exported too, for the
 * VIP success view, which has no title.
 */
import divider from '@edition/images/Purchase_Flow_Assets/Light_Divider.png';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { GradientText } from '#/components/text/GradientText';
import { RichText } from '#/components/text/RichText';
import { generateRender } from '#/shared/editions';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';

type Props = { title: string };

/**
 * Shared by both looks. `as const` keeps the weight a literal type, which the style types require.
 */
const titleLook = { fontSize: rf(18), fontWeight: '600' } as const;

export const LightDivider = () => <Picture source={divider} resizeMode="stretch" style={styles.divider} />;

/**
 * Exported on its own for `PurchaseSucceeded`, which uses this look in every edition. Touches pass
 * through it.
 */
export const PurchaseDefaultHeader = ({ title }: Props) => (
  <View style={styles.header} pointerEvents="none">
    <GradientText style={{ ...titleLook, colorStop1: palette.common[1], colorStop2: palette.common[11] }}>
      {title}
    </GradientText>
    <LightDivider />
  </View>
);

/** Placed on the header bar that this edition's frame draws. */
const PurchaseHeaderQuilborne = ({ title }: Props) => <RichText style={styles.onBar}>{title}</RichText>;

export const PurchaseHeader = generateRender({ default: PurchaseDefaultHeader, quilborne: PurchaseHeaderQuilborne });

/**
 * The negative `top` lifts the title by `wp(1)` without moving what follows it.
 */
const styles = StyleSheet.create({
  header: { width: '100%', alignItems: 'center' },
  divider: { width: '70%', height: rf(12) },
  onBar: { ...titleLook, color: palette.common[1], textAlign: 'center', top: -wp(1) },
});
