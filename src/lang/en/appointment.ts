export default {
  clinicTopRank: 'The clinic you regularly use services from (within 1 year)',
  hasRecords: 'Hospitals with your records',
  noRecords: 'No records available',
  ifXray: 'If your appointment includes blood tests or X-rays, please arrive 1 hour early to allow for processing',
  noCancel: '(You cannot reschedule/cancel your appointment. Please contact the hospital or call 5150)',
  noneDoctor: 'Not specified',
  contactHospital: 'Please contact the hospital screening unit',
  pleaseWaitMoment: 'Please wait a moment\nWe are searching for your\nmedical benefits coverage in our system',
  selectSymptomsAgain: 'Select Symptoms Again',
  isTheBest: 'is the clinic that best matches your current symptoms',
  doctorIsNotAvailable: 'Doctor is not available',
  dispalySixMonth: 'Show appointments 6 months out',
  dispalyThreeMonth: 'Show history for the past 3 months',
  cantAppointmentThisDoctor:
    'Cannot make an Appointment\nwith the doctor in this\napplication. Please contact the\nhospital directly to make an\nappointment.',
  step3: {
    menu: {
      appointmentAtHospital: 'Appointment at Hospital',
      ombrix: 'Telemedicine with Ombrix',
      appointmentForHealthCheckUp: 'Health Check Up',
    },
  },
  step2HospitalTab: {
    sv: 'Sorvana Hospital',
    bm: 'Belmora Hospital',
  },
  status: {
    WAITING: 'Waiting Confirm',
    APPROVED: 'Comfirmed appointment',
    CONFIRMED: 'Comfirmed to see doctor',
    CANCELLED: 'Cancelled appointment',
  },
  statusTitle: {
    WAITING: 'Please wait for the hospital to confirm your appointment.',
    APPROVED:
      'Your appointment has been comfirmed.\nYou can show this appointment slip at the hospital on the appointment date.',
    CONFIRMED:
      'Your appointment has been confirmed.\n You can show this appointment slip at the hospital on the appointment date.',
    CANCELLED: 'Your appointment has been successfully canceled.',
  },
  MenuServices: {
    MySelfService: 'Me',
    MyFamilyService: 'Family Member',
    OtherService: 'Other',
  },
  noneDoctors: {
    title: 'Not specified',
    subTitle: 'We will find an appropriate doctor for you',
  },
  zone: {
    morning: 'Morning',
    afternoon: 'Afternoon',
    evening: 'Evening',
  },
  cancelThisAppointment: {
    title: 'Do you want to cancel this appointment?',
    status: {
      success: 'Cancel Appointment Successful',
      fail: 'Cancel Appointment Fail',
      descSuccess: 'We are sending your request to the hospital to cancel this appointment',
      descFail: 'Please contact the hospital to cancel this appointment',
    },
  },
  createAppointment: {
    status: {
      fail: 'Create Appointment Failed',
      patientNotFound: 'Patient Not Found',
      appointmentAlreadyExists: 'Appointment Already Exists',
      descFail: 'Please contact the hospital to create this appointment',
      createAppointmentFail: 'Create Appointment Fail',
    },
  },
  editThisAppointment: {
    status: {
      success: 'Reschedule Appointment Successful',
      fail: 'Reschedule Appointment Fail',
      descSuccess: 'We are sending your request to the hospital to reschedule this appointment',
      appointmentAlreadyExists: 'Appointment Already Exists',
      createAppointmentFail: 'Create Appointment Fail',
      patientNotFound: 'Patient Not Found',
    },
  },
};
