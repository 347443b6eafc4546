/*
 * Lays out a header, a picture and a text with an OK button, and closes itself without any props.
 * The button's handler clears the modal parameter through the proxy instead of calling
 * `dismissModal`, so the component needs nothing from whoever renders it. The popup's options are
 * attached to the component as static fields.
 */
import games from '@edition/images/Favourites/Games_Image.png';
import okButton from '@edition/images/RoundedRect_Primary.png';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { SoundManager } from '#/services/audio/soundManager';
import type { ModalComponent } from '#/services/navigation/modalComponent';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { QueryParams } from '#/shared/queryParams';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { closeButtonStyle } from './closeButtonStyle';
import { LevelUpHeader } from './LevelUpHeader';

/**
 * Lives outside the component because it uses neither props nor state. It plays the click sound
 * itself before closing.
 */
const close = () => {
  SoundManager.onClick();
  queryParamProxy.setQueryParams({ [QueryParams.PARAM_MODAL]: undefined });
};

const Information = () => (
  <View style={styles.content}>
    <LevelUpHeader />
    <View style={styles.upper}>
      <Picture source={games} style={styles.picture} />
    </View>
    <View style={styles.lower}>
      <FontText style={styles.text}>{getText('FAVORITES_REQUIRED_LEVEL')}</FontText>
      <Button
        label={getText('OK')}
        imageSource={okButton}
        imageStyle={styles.button}
        textStroke={BUTTON_STROKES.PRIMARY}
        onPress={close}
      />
    </View>
  </View>
);

/** Tells a new player at which level favourites are unlocked. */
export const FavouritesInformation: ModalComponent = Object.assign(Information, {
  hideOverlay: false,
  AsModalProps: { style: { flex: 1, justifyContent: 'center' as const }, closeButtonStyle },
});

/**
 * `upper` and `lower` take 70% and 30% of the height, which adds up to the whole. That leaves no
 * room for the header, and works because the parts of `LevelUpHeader` are positioned absolutely
 * and take no height. The sizes are worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  content: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'space-evenly', overflow: 'hidden' },
  upper: { height: '70%', alignItems: 'center', justifyContent: 'center' },
  picture: {
    top: wp(4.5),
    width: wp(tabletPhone(60, 30)),
    height: '100%',
    marginBottom: tabletPhone(0, wp(4)),
  },
  lower: { height: '30%', alignItems: 'center', justifyContent: 'center', marginBottom: tabletPhone(0, wp(1)) },
  text: { fontSize: rf(tabletPhone(14, 10)), textAlign: 'center', marginBottom: wp(1) },
  button: { width: tabletPhone(200, 140), height: tabletPhone(80, 50), marginBottom: tabletPhone('2%', 6) },
});
