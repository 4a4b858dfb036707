export default {
  appointment: {
    status: 'Status',
    clinic: 'Clinic:',
    checkin: 'Check in at Hospital:',
    nextStep: 'Next Step:',
  },
  seeDetail: 'More details',
  payment: {
    title: 'Payment Details Received',
    total: 'Total :',
    dateTime: 'Date and time :',
  },
  drug: {
    success: 'Receive drug success',
    fail: 'Receive drug failed',
  },
};
