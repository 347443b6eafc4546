/*
 * Turns the available sign-in methods into picture buttons, in the fixed order Facebook, Google,
 * Apple, and passes each press to the matching handler of `start`. The result is a bare array
 * without a wrapper, so the caller's container lays the buttons out.
 */
import appleButton from '@edition/images/Start/Buttons/Apple_Button.png';
import facebookButton from '@edition/images/Start/Buttons/Facebook_Button.png';
import googleButton from '@edition/images/Start/Buttons/Google_Button.png';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { PictureButton } from '#/components/button/PictureButton';
import { availableLoginMethodsCount } from '#/features/accounts/availableLoginMethodsCount';
import type { Start } from '#/features/accounts/start/useStart';

type Props = {
  start: Start;
  style: StyleProp<ImageStyle>;
  /**
   * Falls back to `style`, so it is needed only where the Facebook picture must look different.
   */
  facebookStyle?: StyleProp<ImageStyle>;
  holderStyle?: StyleProp<ViewStyle>;
};

/** A button for each social sign-in that this build and device offer. */
export const SocialButtons = ({ start, style, facebookStyle = style, holderStyle }: Props) => {
  const { isFacebookAvailable, isGoogleAvailable, isAppleAvailable } = availableLoginMethodsCount();
  // A method that is not available leaves `false` in the list, which has to be filtered out before
  // the map destructures the entries: [false, Google, Apple] becomes two buttons.
  return [
    isFacebookAvailable && {
      name: 'Facebook',
      source: facebookButton,
      style: facebookStyle,
      onPress: start.onFacebookActivate,
    },
    isGoogleAvailable && { name: 'Google', source: googleButton, style, onPress: start.onGoogleActivate },
    isAppleAvailable && { name: 'Apple', source: appleButton, style, onPress: start.onAppleActivate },
  ]
    .filter((button) => button !== false)
    .map(({ name, style: pictureStyle, ...button }) => (
      <PictureButton
        key={name}
        label={`Continue with ${name}`}
        style={holderStyle}
        resizeMode="stretch"
        pictureStyle={pictureStyle}
        {...button}
      />
    ));
};
