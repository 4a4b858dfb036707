import { ROUTER_PATH } from '@/constants/routerPath';
import { lazyScreen } from '../shared/lazyScreen';
import { route, type RouteEntry } from '../shared/route';

export const Imaging = lazyScreen(() => import('./Imaging'));
export const ImagingDetails = lazyScreen(() => import('./samples/ImagingDetails'));
export const FileDetails = lazyScreen(() => import('./samples/FileDetails'));
export const ImageFileImaging = lazyScreen(() => import('./samples/ImageFileImaging'));
export const EmailForImaging = lazyScreen(() => import('./samples/EmailForImaging'));
export const ConfirmSuccess = lazyScreen(() => import('./samples/ConfirmSuccess'));
export const TrackingImaging = lazyScreen(() => import('./samples/TrackingImaging'));
export const SelectHospital = lazyScreen(() => import('./copies/SelectHospital'));
export const InputAddress = lazyScreen(() => import('./copies/InputAddress'));
export const MyAddress = lazyScreen(() => import('./copies/MyAddress'));
export const FormAddressMyImage = lazyScreen(() => import('./copies/FormAddressMyImage'));
export const SuccessSendEmail = lazyScreen(() => import('./copies/SuccessSendEmail'));
export const XrayEmailRequest = lazyScreen(() => import('./copies/XrayEmailRequest'));
export const XrayImageDetail = lazyScreen(() => import('./results/XrayImageDetail'));
export const XrayResult = lazyScreen(() => import('./results/XrayResult'));
export const XrayResultDetail = lazyScreen(() => import('./results/XrayResultDetail'));
export const XrayResultList = lazyScreen(() => import('./results/XrayResultList'));
export const XrayRequestStatus = lazyScreen(() => import('./results/XrayRequestStatus'));

export const imagingRoutes: RouteEntry[] = [
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.MAIN, Imaging),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.DETAILS, ImagingDetails),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.FILE_DETAILS, FileDetails),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.IMAGE_FILE_IMAGING, ImageFileImaging),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.EMAIL_FOR_IMAGING, EmailForImaging),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.CONFIRM_SUCCESS, ConfirmSuccess),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.TRACKING_IMAGING, TrackingImaging),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.SELECT_HOSPITAL, SelectHospital),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.INPUT_ADDRESS, InputAddress),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.FORM_ADDRESS, FormAddressMyImage),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.MY_ADDRESS, MyAddress),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.X_RAY_RESULTS.MAIN, XrayResult),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.X_RAY_RESULTS.LIST, XrayResultList),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.X_RAY_RESULTS.DETAILS, XrayResultDetail),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.X_RAY_RESULTS.IMAGE, XrayImageDetail),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.X_RAY_RESULTS.EMAIL_REQUEST_FORM, XrayEmailRequest),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.X_RAY_RESULTS.EMAIL_REQUEST_SUCCESS, SuccessSendEmail),
  route(ROUTER_PATH.MYHEALTH_STACK.IMAGING.X_RAY_RESULTS.REQUEST_STATUS, XrayRequestStatus),
];
