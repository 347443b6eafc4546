/*
 * Places the login, sign-up and social buttons in a wrapping grid and decides where the guest
 * button goes. Each press is passed straight to a handler from start, and the number of login
 * methods picks the guest button's place. The buttons built here share one look, so they line up
 * in equal cells. Children are drawn after the buttons, within the same centred screen.
 */
import disabledButton from '@edition/images/roundedrect-disabled-wide.png';
import primaryButton from '@edition/images/roundedrect-primary-wide.png';
import tertiaryButton from '@edition/images/roundedrect-tertiary-wide.png';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { availableLoginMethodsCount } from '#/features/accounts/availableLoginMethodsCount';
import type { Start } from '#/features/accounts/start/useStart';
import { getText } from '#/services/texts/getText';
import { TestIds } from '#/shared/testIds';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { SocialButtons } from './SocialButtons';

/** With more login methods than this, the guest button stands alone below the grid. */
const GRID_HOLDS = 4;

/** A grid of equal buttons in the middle of the screen, under the logo of the picture behind it. */
export const MiddleLayout = ({ children, ...start }: Start & { children?: ReactNode }) => {
  const { isGuestAvailable, totalLoginMethods } = availableLoginMethodsCount();
  // Is false when guests are not available, which React renders as nothing, so both places below
  // can use it without another check.
  const guest = isGuestAvailable && (
    <Button
      imageSource={disabledButton}
      label={getText('PLAY_AS_GUEST')}
      textStroke={BUTTON_STROKES.DISABLED}
      testID={TestIds.LOGIN_GUEST_BUTTON}
      onPress={start.onGuestActivate}
      {...look}
    />
  );
  // The two conditions exclude each other, so the guest button never shows twice: with 4 methods
  // it is the last item of the grid, with 5 it moves to the separate view below.
  return (
    <View style={styles.screen}>
      <View style={styles.grid}>
        <Button
          imageSource={primaryButton}
          label={getText('LOGIN')}
          textStroke={BUTTON_STROKES.PRIMARY}
          testID={TestIds.LOGIN_BUTTON}
          onPress={start.onAccountActivate}
          {...look}
        />
        <Button
          imageSource={tertiaryButton}
          label={getText('SIGN_UP')}
          textStroke={BUTTON_STROKES.TERTIARY}
          testID={TestIds.CREATE_ACCOUNT_BUTTON}
          onPress={start.signupHandler}
          {...look}
        />
        <SocialButtons start={start} style={styles.button} />
        {totalLoginMethods <= GRID_HOLDS && guest}
      </View>
      {totalLoginMethods > GRID_HOLDS && <View style={styles.alone}>{guest}</View>}
      {children}
    </View>
  );
};

/**
 * Two buttons fit in a row: each takes wp(26) plus a margin of wp(1) on both sides, so two need
 * wp(56) of the grid's wp(60) and a third wraps. Changing a width or margin can change the number
 * of columns.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  grid: { width: wp(60), marginTop: wp(2), flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  button: { width: wp(26), height: wp(4.3), margin: wp(1) },
  label: { fontSize: rf(14) },
  /** Over the footer. */
  alone: { position: 'absolute', bottom: wp(tabletPhone(7.5, 5)), zIndex: 10 },
});

/**
 * Must stay below styles, which it reads while the module loads. The component above can use it
 * because it runs later. "as const" keeps resizeMode as the literal 'stretch' instead of a plain
 * string.
 */
const look = { resizeMode: 'stretch', imageStyle: styles.button, textStyle: styles.label } as const;
