/*
 * Shows one explanatory picture in a full screen layer. It holds no state: the backdrop, the back
 * key and the page itself all call `toggleInfoModal`, and the layer follows `showInfoModal`, which
 * the caller keeps.
 */
import { Pressable, StyleSheet } from 'react-native';
import { FullScreenLayer } from '#/components/frames/FullScreenLayer';
import { Picture } from '#/components/image/Picture';
import { useWheelAssets } from '#/features/bonuses/wheel/useWheelAssets';
import { tabletPhone } from '#/theme/deviceChoice';

type Props = { showInfoModal: boolean; toggleInfoModal: () => void };

/** Explains the streak. A tap anywhere closes it. */
export const InfoPopUp = ({ showInfoModal, toggleInfoModal }: Props) => {
  const { DAILY_SPIN_COLUMN_INFO_POPUP } = useWheelAssets();
  return (
    <FullScreenLayer isVisible={showInfoModal} onBackdropPress={toggleInfoModal} onBackKey={toggleInfoModal}>
      <Pressable role="button" aria-label="Your login streak" onPress={toggleInfoModal} style={styles.page}>
        <Picture source={DAILY_SPIN_COLUMN_INFO_POPUP} style={StyleSheet.absoluteFill} />
      </Pressable>
    </FullScreenLayer>
  );
};

/**
 * The page fills the width up to 800 on tablets and 600 on phones.
 */
const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', maxWidth: tabletPhone(800, 600), marginBottom: 10 },
});
