export { purchaseApi } from './purchaseApi';
export { shopApi, useGetActiveConsumablesQuery } from './shopApi';
export { PurchaseProvider } from './PurchaseProvider';
export { packageGenerator } from './purchase/packageGenerator';
export { purchaseActionTriggers } from './purchase/purchaseActionTriggers';
export { useInAppPurchase } from './purchase/useInAppPurchase';
export { PurchaseSuccess } from './result/PurchaseSuccess';
export { useSelectSuccessPurchaseAction } from './result/useSelectSuccessPurchaseAction';
