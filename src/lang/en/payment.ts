export default {
  medicalExpenses: 'Medical Expenses',
  medicalExpensesFamily: 'Family Medical Expenses',
  requestETax: 'Request E-Tax',
  receipt_cancelled: 'Please contact the financial department',
  requestPaperReceipt: 'Request Paper Receipt',
  requestCopyPaperReceipt: 'Request Copy Receipt',
  cannotCombinedPromotions: 'Cannot be combined with other promotions',
  completePayment: 'Pay Now',
  pleaseCompletePayment: 'Please complete your payment online within the next',
  completeByYourSelfOrContactFinancialDepartment:
    'Complete your payment online by yourself,or contact the financial department for assistance',
  success: 'Payment Successful',
  fail: 'Payment Unsuccessful',
  tryAgain: 'Please try again',
  cancel: 'System Error',
  thankYouForTrust: 'Thank you for placing your trust in Vitaro',
  contractDepartment: 'Please contact the financial department, or try again',
  tryAgainPay: 'Please try to make the payment again',
  Scan_QR_Code_to_Complete_Your_Payment: 'Scan QR Code to Complete Your Payment',
  Please_save_this_QR_Code_to_complete_the_payment_with_your_mobile_banking_app_and_check_the_payment_status_later:
    'Please save this QR Code to complete the payment with your mobile banking app and check the payment status later',
  Please_save_this_QR_Code_to_pay_on_your_banking_app_and_come_back_to_check_the_payment_status_again:
    'Please save this QR Code to pay on your banking app',
  qrCodeWarningMessage: 'and come back to check the payment status again.',
  Save_QR_Code: 'Save QR Code',
  Payment_within: 'Payment within {{time}}',
  count: '{{amount}} Baht',
  validUnit: 'validUnit :',
  tabs: {
    pending: 'Pending',
    history: 'History',
  },
  paymentMethods: {
    credit_card: 'Credit Card',
    alipay: 'Alipay',
    thai_qr: 'Thai QR',
    we_chat: "'We Chat",
  },
  details: {
    title: 'Medical Payment Details',
    summaryTitle: 'Summary',
    summaryTitle2: 'Summary',
  },
  pending: {
    title: 'Please complete your medical payment',
  },
  titleList: {
    untilDate: 'วันนี้ถึง {{date}}',
  },
  result: {
    eTex: {
      success: 'We will send your E-Tax to your email in 1 hour',
      descSuccess:
        'Haven’t received your E-Tax yet? Please check your spam folder. If you still can’t find it, please request a new one.',
    },
    address: {
      success: 'Receipt Request Sent!',
      descSuccess: 'Your original receipt will be sent via your selected delivery method',
      fail: 'Receipt Request Fail',
      descFail: 'Please contact the Hospital, or try again',
      REQUEST_BEING_PROCESSED: 'Already made request',
    },
  },
  menuRequest: {
    header: 'Request Original Receipt',
    header2: 'Request Copy Receipt',
    pickup: 'Self-pickup at financial department',
    delivery: 'Mail delivery',
  },
  moreInformation: {
    dozedave: 'Do you want to earn Dozedave in this payment?',
  },
  error: {
    title1: 'Payment must be made after the period has exceeded.',
    message1: 'Unable to request an electronic receipt\nBecause it has exceeded the 90 day period.',
    title2: 'Please contact the hospital to complete the payment.',
    message2: 'To request an electronic receipt, please contact the hospital.',
  },
};
