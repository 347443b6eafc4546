import { StyleSheet, Text } from 'react-native';
import { getText } from '../../services/texts/getText';
import { TEXT_KEY } from '../../services/texts/textKeys';

export const ConnectionLost = () => <Text style={styles.text}>{getText(TEXT_KEY.INTERNET_CONNECTION)}</Text>;

const styles = StyleSheet.create({ text: { color: '#fff', fontSize: 18, textAlign: 'center' } });
