import { ActivityIndicator } from 'react-native';
import { FullScreenLayer } from '#/components/frames/FullScreenLayer';
import { TermsModal } from '#/components/frames/TermsModal';
import { isVipPurchase } from '#/features/shop/purchase/packageGenerator';
import { closeResult, usePurchase } from '#/features/shop/purchase/purchaseContext';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import { generateRender } from '#/shared/editions';
import { palette } from '#/theme/palette';
import { PurchaseFailed } from './PurchaseFailed';
import { PurchaseSuccess } from './PurchaseSuccess';
import { selectSuccessAction } from './successAction';

const HAS_HEADER_BAR = generateRender({ default: false, quilborne: true });

/** The top layer: a spinner while a purchase runs, then its result. */
export const Purchase = () => {
  const { buy, isItemPurchased, purchaseErrorMsg, selectedItemType, startedFrom, additionalAction, lastUuid } =
    usePurchase();
  if (!buy && !isItemPurchased && !purchaseErrorMsg) return null;

  const { messageText, actionHandler } = selectSuccessAction(selectedItemType, additionalAction, startedFrom);
  const isVip = isVipPurchase(selectedItemType);
  // The VIP view has no title for the bar, which would cut through its picture.
  const hasHeaderBar = HAS_HEADER_BAR && !(isItemPurchased && isVip);
  const closeFrame = () => {
    closeResult();
    if (!isItemPurchased) return;
    if (additionalAction) additionalAction();
    // The success may come long after a failure was told. Who plays a game by then must not be taken to the VIP room.
    else if (startedFrom && isPopupOpen(startedFrom)) actionHandler();
  };
  return (
    <FullScreenLayer
      // iOS never shows a window that was opened beside another, such as a help page: the next buy gets its own.
      key={lastUuid}
      isVisible
      backdropOpacity={0.5}
      onBackKey={buy ? undefined : closeFrame}
      testID="purchase-result"
    >
      {buy ? (
        <ActivityIndicator size="large" color={palette.common[1]} testID="purchase-spinner" />
      ) : (
        <TermsModal isVisible closeModal={closeFrame} zIndex={101} hideHeader headerOnly={hasHeaderBar}>
          {isItemPurchased ? (
            <PurchaseSuccess
              message={messageText}
              vipPurchase={isVip}
              setPurchase={closeResult}
              actionHandler={actionHandler}
            />
          ) : (
            <PurchaseFailed purchaseErrorMsg={purchaseErrorMsg} onLeave={closeResult} />
          )}
        </TermsModal>
      )}
    </FullScreenLayer>
  );
};
