export { AbortBar as PurchaseAbortFooter } from '../../Receiving/shared/AbortBar';
