import { BottomSheet } from '@/components/modals/BottomSheet';
import { Contact } from '@/components/modals/Contact';
import { ErrorText } from '@/components/modals/ErrorText';
import { Guest, Search } from '@/components/modals/Guest';
import { Loading } from '@/components/modals/Loading';
import { Result } from '@/components/modals/Result';
import { Alert, Favorite, SavePicture } from '@/components/modals/Toasts';
import {
  modalAccessPermission,
  modalComingSoon,
  modalDeleteAccount,
  modalDisConnectAccount,
  modalDoctorProfile,
  modalLineOA,
  modalPaymentSlipLanguage,
  modalSeeMore,
  selectModal,
} from '@/store/modal';
import { lazyView } from '@/utils/lazy';
import { Logout } from './Logout';
import { onFirstEvent, onFirstOpening } from './onFirstUse';
import { PinDeleteAccount, PinFirst, PinMyHealth } from './PinWindows';

/**
 * The app's modals and bottom sheets. Most are mounted once, by the root view, and follow the modal slice.
 * What may show at any moment is here from the start; what is large or rare comes with its first use.
 */
export const Modal = {
  LineOA: onFirstOpening(
    (state) => modalLineOA(state).isOpen,
    async () => (await import('@/components/modals/LineOA')).LineOA,
  ),
  BottomSheet,
  HospitalList: onFirstOpening(
    selectModal,
    async () => (await import('@/components/modals/HospitalList')).HospitalList,
  ),
  Default: lazyView(async () => (await import('@/components/modals/Default')).Default),
  Loading,
  SeeMore: onFirstOpening(modalSeeMore, async () => (await import('@/components/modals/SeeMore')).SeeMore),
  Guest,
  Logout,
  PinMyHealth,
  PinFirst,
  DoctorProfile: onFirstOpening(
    modalDoctorProfile,
    async () => (await import('@/components/modals/DoctorProfile')).DoctorProfile,
  ),
  DeleteAccount: onFirstOpening(modalDeleteAccount, async () => (await import('./DeleteAccount')).DeleteAccount),
  PinDeleteAccount,
  Contact,
  Result,
  FilePdf: lazyView(async () => (await import('@/components/modals/FilePdf')).FilePdf),
  ErrorText,
  ComingSoon: onFirstOpening(modalComingSoon, async () => (await import('@/components/modals/ComingSoon')).ComingSoon),
  DisconnectAccount: onFirstOpening(
    modalDisConnectAccount,
    async () => (await import('@/components/modals/DisconnectAccount')).DisconnectAccount,
  ),
  Favorite,
  ListVaccines: lazyView(async () => (await import('./ListVaccines')).ListVaccines),
  VaccineSequence: lazyView(async () => (await import('@/components/modals/VaccineSequence')).VaccineSequence),
  Announcement: onFirstEvent('OPEN_ANNOUNCEMENT', [], async () => (await import('./Announcement')).Announcement),
  BirthTime: lazyView(async () => (await import('@/components/modals/BirthTime')).BirthTime),
  ECommerceShopee: lazyView(async () => (await import('@/components/modals/ECommerceShopee')).ECommerceShopee),
  SavePicture,
  Alert,
  AccessPermission: onFirstOpening(
    (state) => modalAccessPermission(state).isOpen,
    async () => (await import('@/components/modals/AccessPermission')).AccessPermission,
  ),
  DeleteMember: lazyView(async () => (await import('./DeleteMember')).DeleteMember),
  ReasonDeleteAccount: lazyView(async () => (await import('./ReasonDeleteAccount')).ReasonDeleteAccount),
  FamilyMember: onFirstEvent(
    'OPEN_FAMILY_BOTTOMSHEET',
    ['CLOSE_FAMILY_BOTTOMSHEET'],
    async () => (await import('@/components/modals/FamilyMember')).FamilyMember,
  ),
  Search,
  PackageCheckout: lazyView(async () => (await import('@/components/modals/PackageCheckout')).PackageCheckout),
  PaymentSlipLanguage: onFirstOpening(
    modalPaymentSlipLanguage,
    async () => (await import('@/components/modals/PaymentSlipLanguage')).PaymentSlipLanguage,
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
    async () => (await import('@/components/modals/AppointmentTime')).AppointmentTime,
  ),
  Csat: lazyView(async () => (await import('./Csat')).Csat),
} as const;
