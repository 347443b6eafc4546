import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '#/state/store';
import { palette } from '#/theme/palette';
import { wp } from '#/theme/responsiveSize';

type Props = {
  loading?: boolean;
  /** Dims the content behind it. */
  layer?: boolean;
  size?: 'large' | 'small';
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * A spinner that covers its parent and blocks touches. Every instance also shows while `layout.loadingLayer` is set.
 */
export const Loading = ({ loading = false, layer = false, size = 'large', containerStyle }: Props) => {
  const isAppLoading = useAppSelector((state) => state.layout.loadingLayer);
  if (!loading && !isAppLoading) return null;
  return (
    <View style={[styles.overlay, layer ? styles.layer : styles.raised, containerStyle]}>
      <ActivityIndicator size={size} color={palette.primary[9]} />
    </View>
  );
};

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    left: 0,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  layer: { top: 0, backgroundColor: palette.common[26] },
  raised: { top: wp(-2.8) },
});
