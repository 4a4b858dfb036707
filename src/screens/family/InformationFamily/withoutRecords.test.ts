import { withoutRecords } from './withoutRecords';

const mana = { detailsMember: { id: 5 } };
const PARAMS: Partial<Record<string, object>> = {
  InformationFamily: { memberId: 5 },
  HistoryAppointment: { isMemberAppointment: true, ...mana },
  PaymentHistory: { isMemberPayment: true, ...mana },
  AppointmentStep8: { member_id: 5, is_edit_appointment: true },
};

it.each([
  ['LabResults LabResultsList', ''],
  ['LabResults ConfereceCall', 'ConfereceCall'],
  ['MyHealthResults ResultsGraph WaitingCall ConfereceCall MyFamilyHome', 'WaitingCall ConfereceCall MyFamilyHome'],
  ['HistoryAppointment AppointmentStep8', ''],
  // The user's own, out of a message.
  ['YourAppointment', 'YourAppointment'],
  ['PaymentHistory', ''],
  ['PaymentHistory PaymentDetails PaymentCheckOut', 'PaymentHistory PaymentDetails PaymentCheckOut'],
  ['ScanError', 'ScanError'],
])('of %s above the page of a member who shares nothing any more, there stays: %s', (above, left) => {
  const open = (names: string) => `LabResults InformationFamily ${names}`.trim().split(' ');
  const routes = open(above).map((name) => ({ name, params: PARAMS[name] }));
  expect(withoutRecords(routes, 5).map(({ name }) => name)).toEqual(open(left));
});
