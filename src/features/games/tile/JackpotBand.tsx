/*
 * Draws the jackpot text over a band picture at the top of a tile. The text sits in a marquee
 * whose width follows from the tile's width in the theme.
 */
import band from '@edition/images/ProgressiveJackpots/Jackpot_displayed_screen.png';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { RichText } from '#/components/text/RichText';
import { hp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { Marquee } from './Marquee';

/** The game's current jackpot, at the top of its tile. */
export const JackpotBand = ({ children }: { children: string }) => {
  // The theme's tile width has to be a number: 100 gives the text 82, while a percentage string
  // would give NaN.
  const { GameTile } = useThemeContext();
  return (
    <View style={styles.band}>
      <Picture source={band} style={StyleSheet.absoluteFill} />
      <Marquee width={0.82 * Number(GameTile.GameTileContainer.width)}>
        <RichText style={GameTile.JackpotText}>{children}</RichText>
      </Marquee>
    </View>
  );
};

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, width: '100%', height: hp(8), alignItems: 'center', justifyContent: 'center' },
});
