/*
 * Draws a centred panel with a title and, below it, a row of three pictures with captions. It
 * takes no props and holds no state, so whoever renders it decides whether access is denied.
 */
import checkmark from '@edition/images/Checkmark.png';
import lock from '@edition/images/Quest20_Lock.png';
import coins from '@edition/images/Slot_Coins.png';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { getText } from '#/services/texts/getText';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

/** Shown instead of the games of a VIP room that the player has no access to. */
export const AccessDenied = () => {
  // Built during the render, so the texts are looked up then and not when the module loads. `as
  // const` keeps each pair a tuple, which gives picture and caption their own types when they are
  // taken apart below.
  const reasons = [
    [checkmark, getText('AGREE_TCS')],
    [lock, getText('GAIN_INSTANT_ACCESS')],
    [coins, getText('PLAY_50_GAMES')],
  ] as const;
  // The caption is also the key of its column, so the three texts have to differ from each other.
  return (
    <View style={styles.room}>
      <View style={styles.panel}>
        <FontText weight={700} style={styles.title}>
          {getText('VIP_GAMES_TITLE')}
        </FontText>
        <View style={styles.reasons}>
          {reasons.map(([picture, caption]) => (
            <View key={caption} style={styles.reason}>
              <Picture source={picture} style={styles.picture} />
              <FontText style={styles.caption}>{caption}</FontText>
            </View>
          ))}
        </View>
      </View>
    </View>
  );
};

/**
 * Three columns of rf(125) may be wider than the panel, which is capped at 94% of the room.
 * `flexShrink` lets them narrow then; React Native does not shrink them by default.
 */
const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  panel: { maxWidth: '94%', padding: rf(12), borderRadius: rf(14), backgroundColor: palette.common[31] },
  title: { fontSize: rf(16), textAlign: 'center' },
  reasons: { flexDirection: 'row', marginTop: rf(8) },
  reason: { flexShrink: 1, width: rf(125), alignItems: 'center', paddingHorizontal: rf(6) },
  picture: { width: rf(64), height: rf(64) },
  caption: { fontSize: rf(10), textAlign: 'center', marginTop: rf(4) },
});
