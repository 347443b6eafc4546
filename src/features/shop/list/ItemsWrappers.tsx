/*
 * Shows the shop's two lists behind a pair of tabs. The selected tab comes from the parent and
 * changes only through onTab, so this component holds no tab state of its own. The content also
 * arrives complete from the parent, while the actions for buying coins and getting a pass come
 * from useShopItems and are bound to an item as each row or tile is drawn.
 */
import coinsPanel from '@edition/images/Coin_Store_Assets/COINS_tab_active.png';
import vipPanel from '@edition/images/Coin_Store_Assets/VIP_tab_active.png';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { CoinsItem } from './CoinsItem';
import type { ShopContent } from './loadShop';
import { type ShopTab, ShopTabs } from './useShop';
import { useShopItems } from './useShopItems';
import { VIPItem } from './VIPItem';

type Props = { content: ShopContent; shopTab: ShopTab; onTab: (tab: ShopTab) => void; dismissModal: () => unknown };

/** The tabs are painted on the panel's picture; these are their names for screen readers. */
const TABS = [
  { tab: ShopTabs.COINS, label: 'Coins' },
  { tab: ShopTabs.VIP, label: 'VIP' },
];

/** The tabbed panel with the coin rows or the VIP tiles. */
export const ItemsWrappers = ({ content, shopTab, onTab, dismissModal }: Props) => {
  const theme = useThemeContext().Shop;
  const { unlimitedVipAccess, buyCoins, getPass } = useShopItems(content, dismissModal);
  // This one flag picks both the panel picture and the list, so the painted tab agrees with what
  // is below it. A tab other than COINS gets the VIP side.
  const isCoins = shopTab === ShopTabs.COINS;
  // The pressables draw nothing themselves and lie over the painted tabs. The different keys on
  // the two scroll views make React build a new one on each switch, so neither the scroll position
  // nor the horizontal setting carries over.
  return (
    <View style={theme.ItemsWrapper}>
      <Picture source={isCoins ? coinsPanel : vipPanel} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <View role="tablist" style={styles.tabs}>
        {TABS.map(({ tab, label }) => (
          <Pressable
            key={tab}
            role="tab"
            aria-label={label}
            aria-selected={tab === shopTab}
            onPress={() => onTab(tab)}
            style={styles.tab}
          />
        ))}
      </View>
      <View style={theme.InnerItemsWrapper}>
        {isCoins ? (
          <ScrollView key="coins" contentContainerStyle={styles.rows}>
            {content.coinItems.map((item) => (
              <CoinsItem
                key={item.id}
                item={item}
                showPromoBoost={content.promo.showPromoBoost}
                onBuy={() => buyCoins(item)}
              />
            ))}
          </ScrollView>
        ) : (
          <ScrollView key="vip" horizontal contentContainerStyle={styles.tiles}>
            {content.vipItems.map((pass, index) => (
              <VIPItem
                key={`vip-${pass.id}`}
                pass={pass}
                index={index}
                unlimitedVipAccess={unlimitedVipAccess}
                onPress={() => getPass(pass)}
              />
            ))}
          </ScrollView>
        )}
      </View>
    </View>
  );
};

/**
 * The tab strip's height has to match the tabs painted in the picture. With flexGrow, a few VIP
 * tiles spread over the full width, while more tiles can still overflow and scroll.
 */
const styles = StyleSheet.create({
  tabs: { height: '16%', flexDirection: 'row' },
  tab: { flex: 1 },
  rows: { gap: 4, paddingTop: 7.5, paddingBottom: rf(8) },
  tiles: { flexGrow: 1, gap: rf(6), alignItems: 'center', justifyContent: 'space-evenly' },
});
