import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { WindowHost } from '@/components/modals/Window';
import { storeOf } from '@/store';
import { flowInFront } from '@/utils/flows';
import { useFront } from '@/utils/front';
import { Modal } from '.';

/** What any screen opens goes on with its flow: it shows only while that screen is in front. */
const FlowInFront = ({ children }: PropsWithChildren) => (
  <Provider store={storeOf(useFront(() => flowInFront()))}>{children}</Provider>
);

/** Members that may navigate: they stand inside the navigation container, after the screens. */
export const ModalsInside = () => (
  <FlowInFront>
    <Modal.Announcement />
    <Modal.LineOA />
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
    <Modal.Search />
    <Modal.AppointmentTime />
    <Modal.DoctorProfile />
    <Modal.PinFirst />
    <Modal.FamilyMember />
    <Modal.PaymentSlipLanguage />
    <Modal.AppointmentCalendar />
  </FlowInFront>
);

/** Members that never navigate, above all else. */
export const ModalsOutside = () => (
  <FlowInFront>
    <Modal.Contact />
    <Modal.ErrorText />
    <WindowHost />
    <Modal.Loading />
  </FlowInFront>
);
