import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { gameIconAddress } from '#/services/assets/cdnImagePaths';
import { useAppSelector } from '#/state/store';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

type Props = { gameId: string; /** Replaces the spinner. */ children?: ReactNode };

/** The overlay shown while a game loads: its icon over a blurred copy of the icon. */
export const GameLoading = ({ gameId, children }: Props) => {
  const icon = useAppSelector(({ app }) => gameIconAddress(gameId, app.cacheId));
  return (
    <View style={styles.overlay} role="progressbar">
      <Picture source={icon} resizeMode="cover" blurRadius={40} style={styles.ground} />
      <Picture source={icon} style={styles.icon} />
      {children || <ActivityIndicator size="large" color={palette.primary[9]} />}
    </View>
  );
};

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    alignItems: 'center',
    justifyContent: 'center',
    gap: rf(10),
    overflow: 'hidden',
    backgroundColor: palette.common[0],
  },
  /** Larger than the screen, so that the icon's border is off screen. */
  ground: { position: 'absolute', width: '130%', height: '130%', opacity: 0.55 },
  icon: { width: rf(130), height: rf(130) },
});
