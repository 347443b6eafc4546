export { purchaseApi } from './purchaseApi';
export { shopApi } from './shopApi';
