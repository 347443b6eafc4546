import { StyleSheet, View } from 'react-native';
import { Panel } from '#/features/rewardCenter/components/Panel';
import { Spinner } from '#/features/rewardCenter/components/Spinner';
import { KycConsentPopUp } from '#/features/rewardCenter/popups/KycConsentPopUp';
import { tabletPhone } from '#/theme/deviceChoice';
import { wp } from '#/theme/responsiveSize';
import { OfferDetailsCarousel } from './OfferDetailsCarousel';
import { OfferDetailsDescription } from './OfferDetailsDescription';
import { type OfferProps, useRewardCenterOfferDetails } from './useRewardCenterOfferDetails';

/** One offer: its pictures, its description, and the button that redeems it. */
export const RewardCenterOfferDetail = (props: OfferProps) => {
  const { rewardCenterAssets, closeOffer, offer } = props;
  const record = useRewardCenterOfferDetails(props);
  const { offerDetails, isLoading, showKycPopUp } = record;
  return (
    <>
      {/* Needs its own wrapper: modal siblings would hide each other from screen readers. */}
      <View style={styles.layer}>
        <Panel name={offer.rewardName} zIndex={10} onClose={closeOffer} style={styles.panel}>
          {isLoading || !offerDetails ? (
            <Spinner />
          ) : (
            <>
              <OfferDetailsCarousel offerDetails={offerDetails} rewardCenterAssets={rewardCenterAssets} />
              <OfferDetailsDescription
                {...record}
                offerDetails={offerDetails}
                rewardCenterAssets={rewardCenterAssets}
              />
            </>
          )}
        </Panel>
      </View>
      {showKycPopUp && <KycConsentPopUp {...record} />}
    </>
  );
};

const styles = StyleSheet.create({
  /** One of its own: else Chromium leaves a piece of the closed panel on the screen. */
  layer: { ...StyleSheet.absoluteFill, backfaceVisibility: 'hidden' },
  panel: { width: wp(tabletPhone(88, 80)), height: wp(tabletPhone(48, 40)), flexDirection: 'row', gap: wp(1.5) },
});
