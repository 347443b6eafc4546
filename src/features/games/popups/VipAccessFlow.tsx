/*
 * Chooses between two contents by whether the VIP room is unlocked: a button to play, or the ways
 * to get access with a button for each of two actions. `Access` calls `useVipAccess` once and
 * hands each branch only the actions that it uses, so the branches themselves do no navigation.
 * Leaving through `DismissHandler` is a separate path, which clears the query parameters.
 */
import promotion from '@edition/images/Promotional_Graphics/Promotional_Graphic.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import redeemButton from '@edition/images/RoundedRect_Quaternary.png';
import accessOptions from '@edition/images/VIP_Assets/Access_Options.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { Picture } from '#/components/image/Picture';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { BuildConfig } from '#/shared/buildConfig';
import { BOOLEANS } from '#/shared/constants';
import { QueryParams } from '#/shared/queryParams';
import { useAppSelector } from '#/state/store';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { closeButtonStyle } from './closeButtonStyle';
import { LitText } from './LitText';
import { useVipAccess } from './useVipAccess';
import { VipHeader } from './VipHeader';

const { PARAM_MODAL, PARAM_NAVIGATE_TO } = QueryParams;

/**
 * Derived from the hook, so that renaming an action there fails the type check here.
 */
type Ways = ReturnType<typeof useVipAccess>;

/**
 * The line is joined from three separate texts with spaces between them, so their order is the
 * same in each language.
 */
const HasVipPass = ({ play }: Pick<Ways, 'play'>) => (
  <>
    <Picture source={promotion} style={styles.promotion} />
    <LitText>{`${getText('ALREADY_HAVE_VIP_ACCESS')} ${getText('VIP')} ${getText('ROOM')}`}</LitText>
    <Button
      label={getText('PLAY_NOW')}
      imageSource={primaryButton}
      textStroke={BUTTON_STROKES.PRIMARY}
      onPress={play}
    />
  </>
);

/** Shows the ways to get VIP access: the operator's pictures, or the bundled one. */
const AccessWays = () => {
  const theme = useThemeContext().VipAccessFlow;
  // Read before the return below, because hooks must run in the same order on each render, even
  // when the bundled picture is shown.
  const requirements = useAppSelector(({ properties }) => properties.data.enterRequirements);
  // Any value other than `BOOLEANS.TRUE`, a missing one included, leads to the bundled picture.
  if (BuildConfig.DYNAMIC_HIGHLIMIT_POPUP !== BOOLEANS.TRUE)
    return <Picture source={accessOptions} style={theme.VipAccessImage} />;
  // The icon is the picture's source and also its React key, so it has to be unique among the
  // requirements. An empty list gives an empty row.
  return (
    <View style={styles.row}>
      {requirements.map(({ icon }) => (
        <Picture key={icon} source={icon} style={theme.DynamicImageStyle} />
      ))}
    </View>
  );
};

/**
 * In both buttons `styles.label` comes after the theme's style, so its width wins over a width set
 * by the theme. The label is 180 wide on a button face of 185, before scaling by `rf`.
 */
const VipAccessNeeded = ({ purchase, redeem }: Pick<Ways, 'purchase' | 'redeem'>) => {
  const theme = useThemeContext().VipAccessFlow;
  return (
    <>
      <VipHeader>{`${getText('VIP')} ${getText('VIP_ACCESS_NEEDED')}`}</VipHeader>
      <LitText>{getText('VIP_ACCESS_WAYS')}</LitText>
      <AccessWays />
      <View style={styles.row}>
        <Button
          label={getText('PURCHASE_ACCESS')}
          imageSource={primaryButton}
          imageStyle={styles.wideButton}
          resizeMode="stretch"
          textStyle={[theme.VIPAccessNeededButtonText, styles.label]}
          textStroke={BUTTON_STROKES.PRIMARY}
          onPress={purchase}
        />
        <Button
          label={getText('REDEEM_ACCESS')}
          imageSource={redeemButton}
          imageStyle={styles.wideButton}
          resizeMode="stretch"
          textStyle={[theme.VIPAccessNeededRedeemButtonText, styles.label]}
          textStroke={BUTTON_STROKES.QUATERNARY}
          onPress={redeem}
        />
      </View>
    </>
  );
};

const Access = (props: ModalProps) => {
  const { play, purchase, redeem } = useVipAccess(props);
  // Selected from the store, so a popup that is already open switches to the play button when the
  // room is unlocked.
  const isUnlocked = useAppSelector(({ consumables }) => consumables.isVipRoomUnlocked);
  return (
    <View style={styles.content}>
      {isUnlocked ? <HasVipPass play={play} /> : <VipAccessNeeded purchase={purchase} redeem={redeem} />}
    </View>
  );
};

/** The popup that explains how to get VIP access, or links to the room if the player has it. */
export const VipAccessFlow: ModalComponent = Object.assign(Access, {
  AsModalProps: {
    style: { paddingHorizontal: '12%' as const, paddingVertical: tabletPhone('6%', 0) },
    closeButtonStyle,
  },
  // Sits on the component and gets no props, so it cannot call the hook's actions and works
  // through the proxy. Both parameters are cleared in a single call.
  DismissHandler: () => {
    // The identity check reads the same parameter, and would not end on Home with a room left there.
    queryParamProxy.setQueryParams({ [PARAM_MODAL]: undefined, [PARAM_NAVIGATE_TO]: undefined });
    return false;
  },
});

const styles = StyleSheet.create({
  content: {
    flex: 1,
    height: '100%',
    paddingBottom: rf(8),
    alignItems: 'center',
    justifyContent: 'space-evenly',
    overflow: 'hidden',
  },
  promotion: { flexShrink: 1, width: '100%', aspectRatio: 2.8 },
  wideButton: { width: rf(185) },
  /** Wide enough for one line. */
  label: { width: rf(180) },
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-evenly' },
});
