import type { Booking } from '@/screens/shared/appointments/booking';
import { changedAppointment, newAppointment } from './bodies';

const hospital = { key: 'sv1', group: 'sv', patient: { id: 9 } } as const;
const slot = { id: 930, time_from: '09:30' };

test('a booking sends what was chosen and nothing else', () => {
  const booking: Booking = {
    item_2: hospital,
    item_4: 'SELFPAY',
    item_5: '',
    item_6: { id: 11 },
    item_7: 'NoneDoctor',
    item_9: '',
    contract_company_id: '',
  };
  expect(newAppointment(booking, '2025-03-04', slot)).toEqual({
    med_right_key: 'SELFPAY',
    clinic_id: 11,
    date: '2025-03-04',
    time_slot_id: 930,
  });

  const full: Booking = {
    ...booking,
    item_5: { id: 10 },
    item_7: { id: 7 },
    item_9: 'ปวดหัว',
    contract_company_id: 5,
    order_package_id: 6,
    selectMember: { id: 501, patient: { id: 32 } },
    otherPatient: { id: 33, mobile_no: '0812345678' },
  };
  expect(newAppointment(full, '2025-03-04', slot)).toEqual({
    med_right_key: 'SELFPAY',
    clinic_id: 10,
    doctor_id: 7,
    procedure: 'ปวดหัว',
    contract_company_id: 5,
    date: '2025-03-04',
    time_slot_id: 930,
    member_id: 501,
    mobile_phone: '0812345678',
    order_package_id: 6,
  });
  expect(changedAppointment(full, '2025-03-04', slot, 501)).toEqual({
    date: '2025-03-04',
    time_slot_id: 930,
    contract_company_id: 5,
    member_id: 501,
  });
});
