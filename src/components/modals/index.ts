import {
  modalAccessPermission,
  modalComingSoon,
  modalDeleteAccount,
  modalDeleteMember,
  modalDisConnectAccount,
  modalDoctorProfile,
  modalLineOA,
  modalPaymentSlipLanguage,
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
  DoctorProfile: onFirstOpening(modalDoctorProfile, async () => (await import('./DoctorProfile')).DoctorProfile),
  DeleteAccount: onFirstOpening(modalDeleteAccount, async () => (await import('./DeleteAccount')).DeleteAccount),
  PinDeleteAccount,
  Contact,
  Result,
  FilePdf: lazyView(async () => (await import('./FilePdf')).FilePdf),
  ErrorText,
  ComingSoon: onFirstOpening(modalComingSoon, async () => (await import('./ComingSoon')).ComingSoon),
  DisconnectAccount: onFirstOpening(
    modalDisConnectAccount,
    async () => (await import('./DisconnectAccount')).DisconnectAccount,
  ),
  Favorite,
  ListVaccines: lazyView(async () => (await import('./ListVaccines')).ListVaccines),
  VaccineSequence: lazyView(async () => (await import('./VaccineSequence')).VaccineSequence),
  Announcement: onFirstEvent('OPEN_ANNOUNCEMENT', [], async () => (await import('./Announcement')).Announcement),
  BirthTime: lazyView(async () => (await import('./BirthTime')).BirthTime),
  ECommerceShopee: lazyView(async () => (await import('./ECommerceShopee')).ECommerceShopee),
  SavePicture,
  Alert,
  AccessPermission: onFirstOpening(
    (state) => modalAccessPermission(state).isOpen,
    async () => (await import('./AccessPermission')).AccessPermission,
  ),
  DeleteMember: onFirstOpening(
    (state) => modalDeleteMember(state).isOpen,
    async () => (await import('./DeleteMember')).DeleteMember,
  ),
  ReasonDeleteAccount: lazyView(async () => (await import('./ReasonDeleteAccount')).ReasonDeleteAccount),
  FamilyMember: onFirstEvent(
    'OPEN_FAMILY_BOTTOMSHEET',
    ['CLOSE_FAMILY_BOTTOMSHEET'],
    async () => (await import('./FamilyMember')).FamilyMember,
  ),
  Search,
  PackageCheckout: lazyView(async () => (await import('./PackageCheckout')).PackageCheckout),
  PaymentSlipLanguage: onFirstOpening(
    modalPaymentSlipLanguage,
    async () => (await import('./PaymentSlipLanguage')).PaymentSlipLanguage,
  ),
  DeleteVaccines: lazyView(async () => (await import('./DeleteVaccines')).DeleteVaccines),
  AppointmentCalendar: onFirstEvent(
    'OPEN_APPOINTMENT_CALENDAR',
    ['CLOSE_APPOINTMENT_CALENDAR', 'RESET_APPOINTMENT_CALENDAR'],
    async () => (await import('./AppointmentCalendar')).AppointmentCalendar,
  ),
  AppointmentTime: onFirstEvent(
    'OPEN_APPOINTMENT_TIME',
    ['CLOSE_APPOINTMENT_TIME', 'RESET_APPOINTMENT_TIME'],
    async () => (await import('./AppointmentTime')).AppointmentTime,
  ),
  Csat: lazyView(async () => (await import('./Csat')).Csat),
} as const;
