import { lazyScreen } from '../shared/lazyScreen';

export const Package = lazyScreen(() => import('./packages/Package'));
export const PackageDetails = lazyScreen(() => import('./packages/PackageDetails'));
export const MyCart = lazyScreen(() => import('./packages/MyCart'));
export const MyCartConfirm = lazyScreen(() => import('./packages/MyCartConfirm'));
export const MyCartCheckout = lazyScreen(() => import('./packages/MyCartCheckout'));
export const MyCartResultCheckout = lazyScreen(() => import('./packages/MyCartResultCheckout'));
export const PurchaseOrder = lazyScreen(() => import('./packages/PurchaseOrder'));
export const PaymentHistory = lazyScreen(() => import('./PaymentHistory/PaymentHistory'));
export const PaymentDetails = lazyScreen(() => import('./PaymentDetails/PaymentDetails'));
export const MoreDetails = lazyScreen(() => import('./MoreDetails/MoreDetails'));
export const PaymentMoreDetails = lazyScreen(() => import('./PaymentMoreDetails'));
export const PaymentCheckOut = lazyScreen(() => import('./PaymentCheckOut/PaymentCheckOut'));
export const PaymentRequestEslip = lazyScreen(() => import('./receipts/PaymentRequestEslip'));
export const PaymentResult = lazyScreen(() => import('./PaymentResult/PaymentResult'));
export const PaymentFormAddress = lazyScreen(() => import('./receipts/PaymentFormAddress'));
export const PaymentRequestByAddress = lazyScreen(() => import('./receipts/PaymentRequestByAddress'));
