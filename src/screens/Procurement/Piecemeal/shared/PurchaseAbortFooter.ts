export { AbortBar as PurchaseAbortFooter } from '~/screens/Receiving/shared/AbortBar';
