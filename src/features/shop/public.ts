export { purchaseApi } from './purchaseApi';
export { shopApi, useGetActiveConsumablesQuery } from './shopApi';
export { PurchaseProvider } from './PurchaseProvider';
export { confirmUnfinished } from './purchase/confirmUnfinished';
export { forgetPurchasesOf } from './purchase/forgetPurchasesOf';
export { purchaseActionTriggers } from './purchase/purchaseActionTriggers';
export { useInAppPurchase } from './purchase/useInAppPurchase';
export { PurchaseSuccess } from './result/PurchaseSuccess';
export { tellOfPass, useSelectSuccessPurchaseAction } from './result/successAction';
