export default {
  resultTest15Days:
    'Health examination results will be displayed within 15 days after receiving the examination service.',
  healthExamReportYear: 'Annual Health Check  {{year}}',
  healthExamReportYearCheckup: 'Annual health examination {{year}}',
  dayMeetDoctor: 'Visit Date',
  dayAdmit: 'Admit Date',
  noDataVitaro: 'Data Not Found',
  enterFilePassword: 'Enter the file password.',
  wrongPassword: 'Wrong password. Please enter again.',
  noAccessCheckup:
    'You do not have consent to access health information.\nPlease ask for consent from the family to access the information.',
  cdRequest: {
    sentRequest: 'Image Request Sent!',
    sentRequestDetail: 'Please wait for the hospital confirmation',
  },
  myMedicine: {
    noData: 'Data not found',
  },
  myImage: {
    unableDisplayImage: 'Restricted image preview due to large set of images',
    doyouwanttosubmitaCDrequest: 'Do you want to request the image CD?',
    pleaseconfirmthesubmissionofthisrequest: 'Please confirm your request',
    form: {
      errorEmail: 'Please enter a valid email',
    },
    deliveryCard: {
      no_information_found: 'The patient had no history of examination by the radiology department.',
      change_delivery_destination: 'Change Destination',
      status: {
        cancelled_at: 'Image request has been cancel',
        cancelled_at_email: 'Image request has been cancel',
        fail_at: 'Image request is fail',
        fail_at_email: 'Image request is fail',
        success_at_cd: 'Image request has been delivered',
        success_at_email: 'Email has been sent',
        allocate_at: 'Image Request Received',
        pickup_at: 'Picking up an Image Request',
      },
    },
  },
  labCompare: {
    graph: {
      history: 'History',
    },
    latestResult: 'Latest Result',
    Systolic: 'Systolic',
    Diastolic: 'Diastolic',
    resultsDate: 'Results date: ',
    normalRange: 'normal range',
  },
};
