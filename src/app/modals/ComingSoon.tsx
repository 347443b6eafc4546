import { StyleSheet, Text } from 'react-native';
import { getText } from '../../services/texts/getText';
import { TEXT_KEY } from '../../services/texts/textKeys';

/** Opens where a popup is still being built. */
export const ComingSoon = () => <Text style={styles.text}>{getText(TEXT_KEY.FEATURE_CURRENTLY_NOT_AVAILABLE)}</Text>;

const styles = StyleSheet.create({ text: { color: '#fff', fontSize: 18, textAlign: 'center' } });
