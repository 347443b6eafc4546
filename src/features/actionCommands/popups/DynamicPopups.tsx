/*
 * Renders the popup that a server command asks for, sized around its background picture.
 * `useDynamicPopups` supplies the command's modal, the picture and the button handlers, and this
 * component only lays them out. The layout starts from a usual ratio and is corrected when the
 * picture reports its real size. Closing goes through `DismissHandler`, which works on state kept
 * outside the component.
 */
import primary from '@edition/images/RoundedRect_Primary.png';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { fitLabel } from '#/components/button/fitLabel';
import { Picture } from '#/components/image/Picture';
import { DefaultLinkGuestAccount } from '#/features/accounts/public';
import type { ModalComponent } from '#/services/navigation/modalComponent';
import { hp, wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { dismissDynamicPopup, useDynamicPopups } from './useDynamicPopups';

const PICTURE_HEIGHT = hp(90);
/** Used until the picture has loaded. */
const USUAL_RATIO = 600 / 351;

/** A command popup: the server's picture, with its buttons or the account link buttons on top. */
const DynamicPopupsView = () => {
  const { ButtonsContainer, RowWrapperLink } = useThemeContext().DynamicPopupsButtons;
  const { modal, background, showLinkAccountButtons, buttons } = useDynamicPopups();
  const [ratio, setRatio] = useState(USUAL_RATIO);
  // Without a picture nothing is drawn, and the hook's effect closes the popup.
  if (!background) return null;

  // If `PICTURE_HEIGHT` is 360, the usual ratio gives a width of about 615. With `wp(100)` at 500
  // the scale becomes 500 / 615, about 0.81; on a wider screen it stops at 1, so the popup is not
  // enlarged.
  const width = PICTURE_HEIGHT * ratio;
  // Picture and buttons shrink together where the picture would be wider than the screen.
  const scale = Math.min(1, wp(100) / width);
  return (
    <View pointerEvents="box-none" style={[styles.popup, { width, transform: [{ scale }] }]}>
      <Picture
        source={background}
        style={[styles.picture, { width }]}
        onLoad={({ source }) => source.height > 0 && setRatio(source.width / source.height)}
      />
      {showLinkAccountButtons ? (
        <DefaultLinkGuestAccount
          isActionCommand
          modalType={modal?.modalType}
          onDisplayAction={modal?.onDisplayAction}
          rowWrapperStyles={[RowWrapperLink, styles.linkRow]}
          linkButtonStyles={styles.linkButton}
        />
      ) : (
        <View style={ButtonsContainer}>
          {buttons.map(({ label, onPress }) => {
            // The fitted text style comes after `styles.label` below, so that the size chosen for
            // a long label wins. A missing label is fitted as an empty text.
            const fitted = fitLabel(label ?? '', LABEL);
            return (
              <Button
                key={label}
                {...fitted}
                imageSource={primary}
                imageStyle={styles.button}
                textStyle={[styles.label, fitted.textStyle]}
                onPress={onPress}
              />
            );
          })}
        </View>
      )}
    </View>
  );
};

/**
 * These properties sit on the component itself, so the popup's frame can read them without
 * rendering it.
 */
export const DynamicPopups: ModalComponent = Object.assign(DynamicPopupsView, {
  hideDefaultBackground: true,
  disableDefaultPadding: true,
  DismissHandler: dismissDynamicPopup,
});

/**
 * Defined below the component that uses it, which works because it is read at render time, after
 * the module has been evaluated.
 */
const LABEL = { fontSize: hp(5), width: hp(22), height: hp(6.4) };

/**
 * `flexShrink: 0` lets the popup keep its full width on a narrow screen. If the layout squeezed it
 * too, it would be reduced twice, since the scale already does that.
 */
const styles = StyleSheet.create({
  popup: { height: hp(100), flexShrink: 0, alignItems: 'center', paddingBottom: hp(10) },
  picture: { position: 'absolute', height: PICTURE_HEIGHT },
  button: { width: hp(26), height: hp(11) },
  label: { fontWeight: '800' },
  linkRow: { left: 0, width: hp(104), alignContent: 'flex-start', rowGap: hp(1) },
  linkButton: {
    width: hp(50),
    height: hp(9),
    aspectRatio: undefined,
    marginHorizontal: 2,
  },
});
