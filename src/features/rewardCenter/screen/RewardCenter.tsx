/*
 * Lays out the reward centre from the record of useRewardCenter, which holds the data and UI state
 * for the whole screen. Until the assets arrive there is only a loading notice. After that the
 * list and the menu share the base layer, and the offer detail, the profile panel and a purchase's
 * outcome are drawn as later siblings.
 */
import { StyleSheet, View } from 'react-native';
import { PictureButton } from '#/components/button/PictureButton';
import { Picture } from '#/components/image/Picture';
import { Loading } from '#/components/notices/Loading';
import { RewardCenterOfferDetail } from '#/features/rewardCenter/offer/RewardCenterOfferDetail';
import { PurchaseResponsePopUp } from '#/features/rewardCenter/popups/PurchaseResponsePopUp';
import { RewardCenterProfile } from '#/features/rewardCenter/profile/RewardCenterProfile';
import { wp } from '#/theme/responsiveSize';
import { RewardCenterList } from './RewardCenterList';
import { RewardCenterMenu } from './RewardCenterMenu';
import { useRewardCenter } from './useRewardCenter';

/** The loyalty-point shop: a row of cards and a menu, with the profile and an offer's detail over them. */
export const RewardCenter = () => {
  const record = useRewardCenter();
  const { rewardCenterAssets, selectedOffer, showProfile, purchaseResponse } = record;
  if (!rewardCenterAssets) return <Loading loading />;

  // Puts the checked assets back into the record, since the check above narrows only the local
  // constant and the children require assets that are not null.
  const screen = { ...record, rewardCenterAssets };
  // The base layer is hidden from screen readers while something covers it. The profile panel
  // stays mounted and gets its visibility as a prop, whereas the offer detail is mounted per
  // offer: its key makes another offer start with fresh state.
  return (
    <View style={styles.fill}>
      <Picture source={rewardCenterAssets.REWARD_CENTER_BACKGROUND} resizeMode="cover" style={styles.background} />
      <View aria-hidden={showProfile || selectedOffer !== null} style={styles.fill}>
        <RewardCenterList {...screen} />
        {!screen.showCategories && (
          <PictureButton
            label="Back"
            source={rewardCenterAssets.REWARD_CENTER_ARROW_BACK_BUTTON}
            onPress={screen.clearFilterData}
            style={styles.back}
          />
        )}
        <RewardCenterMenu {...screen} />
      </View>
      {selectedOffer && <RewardCenterOfferDetail key={selectedOffer.offerId} {...screen} offer={selectedOffer} />}
      <RewardCenterProfile {...screen} />
      {purchaseResponse && <PurchaseResponsePopUp {...screen} purchaseResponse={purchaseResponse} />}
    </View>
  );
};

/**
 * In background, top must follow the spread, whose own top of 0 would otherwise win.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  background: { ...StyleSheet.absoluteFill, top: -wp(4) },
  back: { position: 'absolute', top: wp(1.5), left: wp(1), width: wp(4), height: wp(4) },
});
