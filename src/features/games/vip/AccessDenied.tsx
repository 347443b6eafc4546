import checkmark from '@edition/images/Checkmark.png';
import lock from '@edition/images/Quest20_Lock.png';
import coins from '@edition/images/Slot_Coins.png';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../components/image/Picture';
import { FontText } from '../../../components/text/FontText';
import { getText } from '../../../services/texts/getText';
import { TEXT_KEY } from '../../../services/texts/textKeys';

/** Stands in a VIP room that the player may not enter. */
export const AccessDenied = () => {
  const reasons = [
    [checkmark, getText(TEXT_KEY.AGREE_TCS)],
    [lock, getText(TEXT_KEY.GAIN_INSTANT_ACCESS)],
    [coins, getText(TEXT_KEY.PLAY_50_GAMES)],
  ] as const;
  return (
    <View style={styles.panel}>
      <FontText weight={700} style={styles.title}>
        {getText(TEXT_KEY.VIP_GAMES_TITLE)}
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
  );
};

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 20, textAlign: 'center' },
  reasons: { flexDirection: 'row', justifyContent: 'center', marginTop: 12 },
  reason: { width: 160, alignItems: 'center', paddingHorizontal: 8 },
  picture: { width: 80, height: 80 },
  caption: { fontSize: 12, textAlign: 'center', marginTop: 6 },
});
