/*
 * Fixes the sign, size and corner of an `IconButton`. The opacity travels in `style`, where
 * `dimWhenPressed` finds it and multiplies it during a press.
 */
import { StyleSheet } from 'react-native';
import type { PictureSource } from '#/components/image/Picture';
import { hp } from '#/theme/responsiveSize';
import { IconButton } from './IconButton';

type Props = { label: string; source?: PictureSource; opacity?: number; onPress: () => void };

/** Opens a lobby screen's help from its upper left corner. */
export const InfoButton = ({ opacity = 1, ...button }: Props) => (
  <IconButton {...button} sign="i" size={hp(6)} style={[styles.corner, { opacity }]} />
);

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 15, left: 10, zIndex: 10 } });
