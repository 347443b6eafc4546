/*
 * Tells the player that the invite limit is reached, with the limit in the sentence and a picture
 * below.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { getText } from '#/services/texts/getText';
import type { AssetsMap } from '#/state/assetsPackage';
import { wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';

/**
 * `maxRedeems` is optional in the reply, but `FriendsInvite` draws this view only when
 * `limitReached` is true, which a limit of NaN cannot give.
 */
export const LimitReachedScreen = ({ assets, maxRedeems }: { assets: AssetsMap; maxRedeems?: number }) => {
  const { Text } = useThemeContext().Social;
  // The sentence comes in two halves so that the number can stand between them: "Up to", 5 and
  // "friends" give "Up to (5) friends".
  const before = getText('SOCIAL_LIMIT_REACHED_DESCRIPTION_LEFT');
  const after = getText('SOCIAL_LIMIT_REACHED_DESCRIPTION_RIGHT');
  return (
    <View style={StyleSheet.absoluteFill}>
      <View style={styles.words}>
        <RichText weight={600} style={[Text, styles.title]}>
          {getText('SOCIAL_LIMIT_REACHED_TITLE').toUpperCase()}
        </RichText>
        <RichText style={[Text, styles.limit]}>{`${before} (${maxRedeems}) ${after}`}</RichText>
      </View>
      <Picture source={assets.SOCIAL_LIMIT_REACHED_IMAGE} contentPosition="bottom" style={styles.picture} />
    </View>
  );
};

/**
 * The picture has a fixed height, and the words are centred in what remains above it.
 */
const styles = StyleSheet.create({
  words: { flex: 1, width: wp(55), alignSelf: 'center', justifyContent: 'center', gap: wp(0.6) },
  title: { fontSize: wp(3) },
  limit: { fontSize: wp(1.7) },
  picture: { width: '100%', height: wp(20) },
});
