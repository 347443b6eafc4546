/*
 * Draws whatever tooltip record the store holds while its flag is on. The record's popUpType picks
 * the look: the loyalty card has a component of its own, and the others share a layout that is
 * filled from the record. A record marked clickAbleTooltip is also wrapped in a pressable area
 * that runs its actionHandler.
 */
import { Button, Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { FontText } from '#/components/text/FontText';
import { FtueTooltip } from '#/components/tooltip/FtueTooltip';
import { EventsTooltip, MissionsTooltip } from '#/components/tooltip/PictureTooltips';
import { Tooltip } from '#/components/tooltip/Tooltip';
import { type TooltipDetails, TooltipTypes } from '#/components/tooltip/types';
import { TierTooltip } from '#/features/lobby/tierCard/TierTooltip';
import { SoundManager } from '#/services/audio/soundManager';
import { openPopup } from '#/services/navigation/openPopup';
import { QueryParams } from '#/shared/queryParams';
import { shouldShowTooltip } from '#/state/featureRecords';
import { store, useAppSelector } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/**
 * A type without an entry here falls back to the plain Tooltip.
 */
const LAYOUTS: Partial<Record<string, typeof Tooltip>> = {
  [TooltipTypes.FTUE]: FtueTooltip,
  [TooltipTypes.MISSIONS]: MissionsTooltip,
  [TooltipTypes.EVENTS]: EventsTooltip,
};

const followButton = ({ modal, type }: NonNullable<TooltipDetails['buttonAction']>) => {
  SoundManager.onClick();
  openPopup(modal, { [QueryParams.PARAM_SHOP_TYPE]: type });
  // Only the flag is cleared; the record stays in the store, which is why GlobalTooltip checks
  // both.
  store.dispatch(shouldShowTooltip(false));
};

const Title = ({ title, displayTextStyle, button, buttonTitle = '', buttonColor, buttonAction }: TooltipDetails) => (
  <View style={styles.title}>
    <FontText weight={600} style={[styles.text, displayTextStyle]}>
      {title}
    </FontText>
    {button && (
      <Button title={buttonTitle} color={buttonColor} onPress={() => buttonAction && followButton(buttonAction)} />
    )}
  </View>
);

/** The shared tooltip over the lobby, which any feature can show through the store. */
export const GlobalTooltip = () => {
  const isShown = useAppSelector(({ tooltip }) => tooltip.shouldShowTooltip);
  const details: TooltipDetails | undefined = useAppSelector(({ tooltip }) => tooltip.tooltipDetails.tooltipDetails);
  if (!isShown || !details) return null;
  // TierTooltip takes the whole record, including its two handlers, and places itself from the
  // theme.
  if (details.popUpType === TooltipTypes.TIER) return <TierTooltip {...details} />;

  // The fields named here are renamed, used for the wrapper or passed on separately; the rest goes
  // to the layout as it is.
  const { title, gameImageStyle, disableChildren, clickAbleTooltip, containerStyle, left, top, ...look } = details;
  const Layout = LAYOUTS[details.popUpType ?? ''] ?? Tooltip;
  // With disableChildren the layout gets just displayText, as for a currency's full balance;
  // otherwise Title draws the text and the optional button.
  const tooltip = (
    <Layout {...look} displayText={title} imageStyle={gameImageStyle} containerStyle={containerStyle}>
      {disableChildren ? undefined : <Title {...details} />}
    </Layout>
  );
  if (!clickAbleTooltip) return tooltip;

  // Given to both the pressable and the inner view, so that the pressable area matches the
  // tooltip's box.
  const size = { width: containerStyle?.width, height: containerStyle?.height };
  // With a button inside, the wrapper is a group and lets touches through to that button. Without
  // one, the wrapper is itself the button, and the content ignores touches so that they land on
  // the wrapper.
  return (
    <Pressable
      role={details.button ? 'group' : 'button'}
      onPress={details.actionHandler}
      style={dimWhenPressed([styles.button, { left: left ?? '8%' }, size])}
    >
      <View pointerEvents={details.button ? 'auto' : 'none'} style={[size, { top: top ?? 0 }]}>
        {tooltip}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  title: { alignItems: 'center', paddingHorizontal: 8 },
  text: { textAlign: 'center', textTransform: 'uppercase' },
  button: { position: 'absolute', top: rf(tabletPhone(42, 53)), zIndex: 100 },
});
