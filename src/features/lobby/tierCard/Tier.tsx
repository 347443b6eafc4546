/*
 * Shows the loyalty card that fits the player and makes it pressable. useCard picks the picture
 * from the player's link state, status and level, and the press handler is told whether there is
 * one. Without a picture the slot stays pressable, but its presses are delayed.
 */
import unlinked from '@edition/images/QRB_Cards.png';
import vipTicket from '@edition/images/Top_Bar_Assets/VIP_Ticket.png';
import { Pressable, StyleSheet } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { BOOLEANS, casinoIdStatus } from '#/shared/constants';
import { useAppSelector } from '#/state/store';
import { useThemeContext } from '#/theme/ThemeContext';
import { tierCards } from './tierCards';
import { type TierTooltips, useTierPress } from './useTierPress';

const useCard = () => {
  const { memberLevel, isAccountLinked, casinoIdStatus: status } = useAppSelector(({ playerInfo }) => playerInfo);
  const ownCard = useAppSelector(({ properties }) => properties.data.linkCards);
  const imagesUrl = useAppSelector(({ app }) => app.assetsUrls.ImagesCdnBaseUrl);
  const isLinked = isAccountLinked === BOOLEANS.YES;
  // A verified member for whom the casino has sent no level.
  const isLevelMissing = isLinked && status === casinoIdStatus.PHYSICALLY_VERIFIED && !memberLevel;
  // The order matters: a card set in the properties wins over the rest, then come players without
  // a link or level, then the status. A linked, physically verified "Gold" member gets the gold
  // card; with an empty level, the unlinked picture at 0.3 opacity. A level that is not in
  // tierCards gives undefined, and so no picture.
  const card = () => {
    if (ownCard) return `${imagesUrl}/${ownCard}`;
    if (!isLinked || isLevelMissing) return unlinked;
    return status === casinoIdStatus.DIGITALLY_VERIFIED ? vipTicket : tierCards.get(memberLevel);
  };
  return { source: card(), isLevelMissing };
};

/** The player's loyalty card in the top bar. */
export const Tier = (tooltips: TierTooltips) => {
  const theme = useThemeContext().Tier;
  const { source, isLevelMissing } = useCard();
  const onPress = useTierPress(tooltips, Boolean(source));
  return (
    <Pressable role="button" aria-label="Loyalty card" onPress={onPress} style={dimWhenPressed(styles.slot)}>
      {Boolean(source) && (
        <Picture source={source} style={[styles.card, theme.CardImage, isLevelMissing && styles.faded]} />
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  slot: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  card: { width: '100%' },
  faded: { opacity: 0.3 },
});
