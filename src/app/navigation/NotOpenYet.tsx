/*
 * Draws a page with the application's name above a built-in text, without props or state, so it
 * fits any route.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TEXTS } from '../../services/texts/builtInTexts';
import { BuildConfig } from '../../shared/buildConfig';

/** Stands where a screen is still being built. */
export const NotOpenYet = () => (
  <View style={styles.screen}>
    <Text style={styles.title}>{BuildConfig.APPLICATION_NAME}</Text>
    <Text style={styles.text}>{TEXTS.FEATURE_CURRENTLY_NOT_AVAILABLE}</Text>
  </View>
);

/**
 * `flex: 1` makes the page fill its parent, without which nothing would be centred vertically.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  title: { color: '#fff', fontSize: 28, fontWeight: '700' },
  text: { color: '#fff', fontSize: 14 },
});
