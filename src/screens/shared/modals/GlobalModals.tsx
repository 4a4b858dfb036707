import { WindowHost } from '@/components/modals/Window';
import { Modal } from '.';

/** Members that may navigate: they stand inside the navigation container, after the screens. */
export const ModalsInside = () => (
  <>
    <Modal.Announcement />
    <Modal.LineOA />
    <Modal.FamilyMember />
    <Modal.Alert />
    <Modal.Favorite />
    <Modal.SavePicture />
    <Modal.HospitalList />
    <Modal.PinMyHealth />
    <Modal.SeeMore />
    <Modal.Guest />
    <Modal.Logout />
    <Modal.Result />
    <Modal.ComingSoon />
    <Modal.DisconnectAccount />
    <Modal.DeleteAccount />
    <Modal.AccessPermission />
    <Modal.DeleteMember />
    <Modal.Search />
    <Modal.PaymentSlipLanguage />
    <Modal.AppointmentCalendar />
    <Modal.AppointmentTime />
    <Modal.DoctorProfile />
  </>
);

/** Members that never navigate, above all else. */
export const ModalsOutside = () => (
  <>
    <Modal.Contact />
    <Modal.Loading />
    <Modal.ErrorText />
    <WindowHost />
  </>
);
