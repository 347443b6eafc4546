/*
 * Catches errors thrown while the wrapped tree renders, and puts a message panel in its place
 * until the player presses the button. The press resets the boundary, which mounts the children
 * anew: their local state is lost, the store's remains. Errors in event handlers or promises do
 * not reach it.
 */
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import type { ReactNode } from 'react';
import { ErrorBoundary, type FallbackProps } from 'react-error-boundary';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/button/Button';
import { RichText } from '#/components/text/RichText';
import { reportFailure } from '#/services/analytics/reportFailure';
import { getText } from '#/services/texts/getText';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/**
 * Calls the reset through an arrow function, so that nothing the press passes along becomes a
 * reset argument. If the children fail again, this panel returns.
 */
const Failure = ({ resetErrorBoundary }: FallbackProps) => (
  <View role="alert" style={styles.screen}>
    <View style={styles.panel}>
      <RichText style={styles.message}>{getText('DEFAULT_ERROR_MESSAGE')}</RichText>
      <Button
        imageSource={primaryButton}
        label={getText('RETRY_BUTTON')}
        textStroke={BUTTON_STROKES.PRIMARY}
        onPress={() => resetErrorBoundary()}
      />
    </View>
  </View>
);

/** The error boundary for what has no other screen to fall back to: it reports, and shows a message with a retry button. */
export const Retryable = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary FallbackComponent={Failure} onError={(error) => reportFailure(undefined, error)}>
    {children}
  </ErrorBoundary>
);

/**
 * The outer view fills the space of the failed tree, which centres the panel in it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  panel: {
    alignItems: 'center',
    gap: rf(12),
    padding: rf(16),
    borderRadius: rf(12),
    backgroundColor: palette.common[0],
  },
  message: { fontSize: rf(14), textAlign: 'center' },
});
