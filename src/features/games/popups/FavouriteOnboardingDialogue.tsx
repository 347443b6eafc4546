/*
 * Takes a game id from the query parameters when the popup mounts and keeps it in state, so that
 * the answer still works after the parameter is cleared. Both answers dismiss the popup.
 * Confirming then awaits the removal, so a failure is told in a notification and not in the popup
 * itself.
 */
import buttonFace from '@edition/images/RoundedRect_Primary.png';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { useNotification } from '#/components/notices/useNotification';
import { RichText } from '#/components/text/RichText';
import { removeFavourite } from '#/features/games/tile/useGameTile';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { QueryParams } from '#/shared/queryParams';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

const { PARAM_FAVOURITE_GAME_ID } = QueryParams;

/** Asks for confirmation before removing the game in the `fgid` parameter from the favourites. */
export const FavouriteOnboardingDialogue: ModalComponent = ({ dismissModal }: ModalProps) => {
  // The initializer runs for the first render only, so a later change of the parameter cannot
  // switch the game under the question that the player is reading.
  const [gameId] = useState(() => queryParamProxy.findParam<string | number | undefined>(PARAM_FAVOURITE_GAME_ID));
  const { addNotification } = useNotification();
  // Clears the parameter however the popup goes away, so that the id is not left behind for a
  // later opening.
  useEffect(() => () => queryParamProxy.setQueryParams({ [PARAM_FAVOURITE_GAME_ID]: undefined }), []);

  const remove = async () => {
    dismissModal();
    // Comes after the dismissal, so the popup closes even without an id. The id 0 passes this
    // check and is sent as '0'.
    if (gameId === undefined) return;
    try {
      await removeFavourite(String(gameId));
    } catch {
      addNotification({
        title: getText('GENERIC_MESSAGE_ERROR'),
        message: getText('REMOVE_FAVOURITE_ERROR'),
        button: getText('OK'),
      });
    }
  };
  // `remove` returns a promise, which `void` keeps from the button. A failed removal is caught in
  // `remove` itself.
  const button = (label: string, onPress: () => unknown) => (
    <Button
      label={label}
      imageSource={buttonFace}
      resizeMode="stretch"
      imageStyle={styles.face}
      containerStyle={styles.button}
      textStroke={BUTTON_STROKES.PRIMARY}
      onPress={() => void onPress()}
    />
  );
  return (
    <View style={styles.panel}>
      <RichText style={styles.title}>{getText('REMOVE_FAVOURITE_GAME')}</RichText>
      <RichText style={styles.message}>{getText('ARE_YOU_SURE_REMOVE')}</RichText>
      <View style={styles.buttons}>
        {button(getText('CANCEL_FAVOURITE'), dismissModal)}
        {button(getText('OK'), remove)}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { width: '70%', minHeight: '50%', alignItems: 'center', justifyContent: 'space-evenly', gap: 12 },
  title: { fontSize: rf(20), fontWeight: '700', textAlign: 'center' },
  message: { fontSize: rf(13), textAlign: 'center' },
  buttons: { width: '100%', flexDirection: 'row', justifyContent: 'center', gap: 12 },
  button: { width: rf(175), flexShrink: 1 },
  face: { width: '100%', height: rf(32) },
});
