import { ROUTER_PATH } from '@/constants/routerPath';
import { lazyScreen } from '../shared/lazyScreen';
import { NO_SWIPE, route, type RouteEntry } from '../shared/route';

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

export const paymentRoutes: RouteEntry[] = [
  route(ROUTER_PATH.HOME_STACK.PACKAGE.MAIN, Package),
  route(ROUTER_PATH.HOME_STACK.PACKAGE.DETAILS, PackageDetails),
  route(ROUTER_PATH.HOME_STACK.PACKAGE.MY_CART, MyCart),
  route(ROUTER_PATH.HOME_STACK.PACKAGE.MY_CART_CONFIRM, MyCartConfirm),
  route(ROUTER_PATH.HOME_STACK.PACKAGE.RESULT_CHECKOUT, MyCartResultCheckout, NO_SWIPE),
  route(ROUTER_PATH.HOME_STACK.PACKAGE.PURCHASE_ORDER, PurchaseOrder),
  route(ROUTER_PATH.HOME_STACK.PACKAGE.CHECKOUT_CART, MyCartCheckout),
  route(ROUTER_PATH.MYPROFILE_STACK.FAVORITE.PACKAGE_FAVORITE_DETAILS, PackageDetails),
  route(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.MAIN, PaymentHistory),
  route(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.DETAILS, PaymentDetails),
  route(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.EMAIL, PaymentRequestEslip),
  route(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.RESULTS, PaymentResult, NO_SWIPE),
  route(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.SEE_MORE, MoreDetails),
  route(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.MORE_DETAILS, PaymentMoreDetails),
  route(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.CHECK_OUT, PaymentCheckOut, NO_SWIPE),
  route(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.ADDRESS, PaymentFormAddress, NO_SWIPE),
  route(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.SELECT_REQUEST_BY_ADDRESS, PaymentRequestByAddress, NO_SWIPE),
];
