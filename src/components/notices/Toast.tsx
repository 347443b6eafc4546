import background from '@edition/images/Toast_Assets/Background.png';
import { Children, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useGlide } from '#/components/animation/useGlide';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { device } from '#/platform/device';
import { removeNotif, type ToastRecord } from '#/state/notifications';
import { useAppDispatch } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { toastPieces } from './toastPieces';
import { useNotification } from './useNotification';

const screen = device.screen();
/** At least: a message that wraps makes the banner taller. */
const HEIGHT = screen.height * tabletPhone(0.12, 0.15);
const WIDTH = screen.width * 0.62;

const STAY = 5000;
const SLIDE = 750;
/** Delay before the toast is removed from the store, so that it can slide out. */
const REMOVAL = 1000;

const drawPiece = (piece: ReturnType<typeof toastPieces>[number]) => {
  if (typeof piece === 'string') return piece;
  return <RichText style={[styles.strong, { color: piece.color ?? palette.common[15] }]}>{piece.text}</RichText>;
};

/** A damaged record from an earlier run must not stop the app at every start. */
const textOf = (message: unknown) => (typeof message === 'string' ? message : '');

/** A short banner at the top of the lobby that closes itself, unless its record asks it to stay. */
export const Toast = ({ data }: { data: ToastRecord }) => {
  const { id, title, message, timeout = STAY } = data;
  const dispatch = useAppDispatch();
  const isCovered = useNotification().notification !== null;
  const [dismissedId, setDismissedId] = useState<number>();
  const isShown = dismissedId !== id;
  const translateY = useGlide(isShown ? 0 : -HEIGHT * 1.5, SLIDE, -40);

  useEffect(() => {
    // A notice would hide it until it is gone.
    if (timeout <= 0 || isCovered) return undefined;
    const countdown = setTimeout(() => setDismissedId(id), timeout);
    return () => clearTimeout(countdown);
  }, [id, timeout, isCovered]);

  useEffect(() => {
    // Not cancelled on unmount: the toast must be removed from the store in any case.
    if (dismissedId !== undefined) setTimeout(() => dispatch(removeNotif(dismissedId)), REMOVAL);
  }, [dispatch, dismissedId]);

  return (
    <Animated.View role="status" pointerEvents="box-none" style={[styles.row, { transform: [{ translateY }] }]}>
      <View style={styles.banner}>
        <Picture source={background} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        {title && <RichText style={styles.title}>{title}</RichText>}
        <RichText style={styles.message}>{Children.toArray(toastPieces(textOf(message)).map(drawPiece))}</RichText>
        <Pressable
          role="button"
          aria-label="Close"
          hitSlop={10}
          onPress={() => setDismissedId(id)}
          style={dimWhenPressed(styles.close)}
        >
          <RichText style={styles.closeMark}>X</RichText>
        </Pressable>
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: { position: 'absolute', top: 0, left: 0, width: '100%', height: HEIGHT, alignItems: 'center', zIndex: 200 },
  banner: { width: WIDTH, minHeight: HEIGHT, paddingTop: rf(6), paddingBottom: rf(9), justifyContent: 'center' },
  title: { fontSize: rf(14), fontWeight: '500', color: palette.common[15], textAlign: 'center', marginBottom: rf(2) },
  message: {
    fontSize: rf(11),
    color: palette.common[15],
    textAlign: 'center',
    marginHorizontal: rf(34),
    marginBottom: rf(2),
  },
  strong: { fontSize: rf(11), fontWeight: '600' },
  close: { position: 'absolute', right: rf(14) },
  closeMark: { fontSize: rf(16), fontWeight: '600', color: palette.common[15] },
});
