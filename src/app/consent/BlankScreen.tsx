/*
 * Draws the splash picture over the whole area of its parent, cropped rather than distorted.
 */
import splash from '@edition/images/Start/Splash_BG.jpg';
import { Image, StyleSheet } from 'react-native';

/** The splash picture without any content. */
export const BlankScreen = () => <Image source={splash} style={styles.fill} resizeMode="cover" />;

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
