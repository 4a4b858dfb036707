import {
  modalAccessPermission,
  modalComingSoon,
  modalDeleteAccount,
  modalDisConnectAccount,
  modalLineOA,
  modalSeeMore,
  selectModal,
} from '@/store/modal';
import { lazyView } from '@/utils/lazy';
import { BottomSheet } from './BottomSheet';
import { Contact } from './Contact';
import { ErrorText } from './ErrorText';
import { Guest, Search } from './Guest';
import { Loading } from './Loading';
import { Logout } from './Logout';
import { onFirstEvent, onFirstOpening } from './onFirstUse';
import { PinDeleteAccount, PinMyHealth } from './PinWindows';
import { Result } from './Result';
import { Alert, Favorite, SavePicture } from './Toasts';

/**
 * The app's modals and bottom sheets. Most are mounted once, by the root view, and follow the modal slice.
 * What may show at any moment is here from the start; what is large or rare comes with its first use.
 */
export const Modal = {
  LineOA: onFirstOpening(
    (state) => modalLineOA(state).isOpen,
    async () => (await import('./LineOA')).LineOA,
  ),
  BottomSheet,
  HospitalList: onFirstOpening(selectModal, async () => (await import('./HospitalList')).HospitalList),
  Default: lazyView(async () => (await import('./Default')).Default),
  Loading,
  SeeMore: onFirstOpening(modalSeeMore, async () => (await import('./SeeMore')).SeeMore),
  Guest,
  Logout,
  PinMyHealth,
  DeleteAccount: onFirstOpening(modalDeleteAccount, async () => (await import('./DeleteAccount')).DeleteAccount),
  PinDeleteAccount,
  Contact,
  Result,
  ErrorText,
  ComingSoon: onFirstOpening(modalComingSoon, async () => (await import('./ComingSoon')).ComingSoon),
  DisconnectAccount: onFirstOpening(
    modalDisConnectAccount,
    async () => (await import('./DisconnectAccount')).DisconnectAccount,
  ),
  Favorite,
  Announcement: onFirstEvent('OPEN_ANNOUNCEMENT', [], async () => (await import('./Announcement')).Announcement),
  ECommerceShopee: lazyView(async () => (await import('./ECommerceShopee')).ECommerceShopee),
  SavePicture,
  Alert,
  AccessPermission: onFirstOpening(
    (state) => modalAccessPermission(state).isOpen,
    async () => (await import('./AccessPermission')).AccessPermission,
  ),
  ReasonDeleteAccount: lazyView(async () => (await import('./ReasonDeleteAccount')).ReasonDeleteAccount),
  Search,
  Csat: lazyView(async () => (await import('./Csat')).Csat),
} as const;
