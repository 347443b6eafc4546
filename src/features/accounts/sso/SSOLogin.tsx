/*
 * Shows the sign-on page and leaves all decisions to `useSsoLogin`. The hook supplies the URL, and
 * the web view passes each navigation to `mayLoad`, which can block the load and use the code in
 * the URL. The cover comes after the web view, so it is drawn over the page until the first load
 * ends.
 */
import background from '@edition/images/Background.png';
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { style as sharedStyles } from '#/components/frames/SharedModalStyles';
import { Picture } from '#/components/image/Picture';
import { Loading } from '#/components/notices/Loading';
import { FontText } from '#/components/text/FontText';
import { useIsSigningIn } from '#/features/accounts/signInOnce';
import { WebView } from '#/platform/webView';
import { getText } from '#/services/texts/getText';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useSsoLogin } from './useSsoLogin';

/** The casino's sign-on page in a web view, hidden until it has loaded. */
export const SSOLogin = () => {
  const { destinationUrl, mayLoad, goBack } = useSsoLogin();
  // It is never set back, so a later page, such as the one for activating an account, loads
  // without the cover. In the browser the URL stays empty, no web view is made and the cover
  // remains.
  const [isLoaded, setLoaded] = useState(false);
  // The exchange of the page's code runs through `signInOnce`, so the loading layer appears while
  // the code is being used.
  const isSigningIn = useIsSigningIn();
  return (
    <View style={styles.screen}>
      {destinationUrl !== '' && (
        <WebView
          source={{ uri: destinationUrl }}
          onNavigation={mayLoad}
          onLoadEnd={() => setLoaded(true)}
          style={styles.page}
        />
      )}
      {!isLoaded && (
        <View style={styles.cover}>
          <Picture source={background} resizeMode="cover" style={StyleSheet.absoluteFill} />
          <ActivityIndicator size="large" color={palette.primary[9]} />
        </View>
      )}
      <Loading loading={isSigningIn} layer />
      <Pressable
        role="button"
        hitSlop={10}
        onPress={goBack}
        style={dimWhenPressed([sharedStyles.backButton, styles.back])}
      >
        <FontText weight={600} style={styles.backLabel}>
          {getText('GO_BACK')}
        </FontText>
      </Pressable>
    </View>
  );
};

/**
 * The cover is positioned absolutely, so it takes no space from the web view, which loads at full
 * size beneath it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, backgroundColor: palette.common[4] },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  /** Readable on any page. */
  back: {
    margin: rf(6),
    paddingVertical: rf(5),
    paddingHorizontal: rf(10),
    borderRadius: rf(4),
    backgroundColor: palette.common[23],
  },
  backLabel: { fontSize: rf(12) },
});
