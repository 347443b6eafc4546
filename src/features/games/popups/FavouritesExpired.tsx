/*
 * Shows a message that was handed over in a query parameter, and offers a way to the VIP room. The
 * text is copied into state on the first render, because the button's handler clears the
 * parameter. The handler works in a fixed order: it dismisses the popup, drops the message, and
 * navigates last.
 */
import buttonFace from '@edition/images/RoundedRect_Secondary.png';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { RichText } from '#/components/text/RichText';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

const { PARAM_MSG } = QueryParams;

/** Shows the server's message that VIP favourites expired with the player's access, with a button to the VIP room. */
export const FavouritesExpired: ModalComponent = ({ dismissModal, navigation }: ModalProps) => {
  // Holds the text for as long as the popup is mounted. Reading the parameter on each render would
  // leave the box empty once `goToVip` has cleared it.
  const [message] = useState(() => queryParamProxy.findParam<string | undefined>(PARAM_MSG));
  const goToVip = () => {
    dismissModal();
    // Cleared before navigating, so that the old message does not go along to the VIP room among
    // the parameters.
    queryParamProxy.setQueryParams({ [PARAM_MSG]: undefined });
    queryParamProxy.navigate(navigation, Routes.VIP);
  };
  return (
    <View style={styles.panel}>
      <RichText style={styles.title}>{getText('FAVOURITES_GAMES_EXPIRED')}</RichText>
      <View style={styles.box}>
        <RichText style={styles.message}>{message}</RichText>
      </View>
      <Button
        label={getText('GO_TO_VIP')}
        imageSource={buttonFace}
        imageStyle={styles.button}
        textStyle={styles.label}
        textStroke={BUTTON_STROKES.SECONDARY}
        onPress={goToVip}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { width: '60%', alignItems: 'center', gap: 12 },
  title: { fontSize: rf(22), fontWeight: '500', textAlign: 'center' },
  box: {
    width: '100%',
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: palette.primary[11],
  },
  message: { fontSize: rf(14), textAlign: 'center' },
  button: { width: rf(155), height: rf(48) },
  label: { fontSize: rf(13) },
});
