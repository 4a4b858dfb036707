export default {
  medicalExpenses: 'รายการค่ารักษา',
  medicalExpensesFamily: 'รายการค่ารักษาครอบครัว',
  requestETax: 'ขอใบเสร็จรับเงินอิเล็กทรอนิกส์',
  receipt_cancelled: 'ติดต่อเคาน์เตอร์การเงิน',
  requestPaperReceipt: 'ขอต้นฉบับใบเสร็จรับเงิน',
  requestCopyPaperReceipt: 'ขอสำเนาใบเสร็จรับเงิน',
  cannotCombinedPromotions: 'ไม่สามารถใช้ส่วนลดโปรโมชั่นอื่นๆ ได้',
  completePayment: 'ดำเนินการชำระเงิน',
  pleaseCompletePayment: 'สามารถชำระเงินผ่านช่องทางออนไลน์ภายใน',
  completeByYourSelfOrContactFinancialDepartment: 'คุณสามารถชำระเงินได้ทันที หรือติดต่อชำระเงินได้ที่เคาน์เตอร์การเงิน',
  success: 'ชำระเงินสำเร็จ',
  fail: 'ชำระเงินไม่สำเร็จ',
  tryAgain: 'กรุณาลองใหม่อีกครั้ง',
  cancel: 'ระบบขัดข้อง',
  thankYouForTrust: 'ขอบคุณที่ไว้ใจบริการจาก Vitaro',
  contractDepartment: 'กรุณาติดต่อเคาน์เตอร์การเงิน',
  tryAgainPay: 'ลองชำลองชำระใหม่อีกครั้ง',
  Scan_QR_Code_to_Complete_Your_Payment: 'แสกน QR Code เพื่อชำระค่าบริการ',
  Please_save_this_QR_Code_to_complete_the_payment_with_your_mobile_banking_app_and_check_the_payment_status_later:
    'กรุณาบันทึก QR Code นี้ เพื่อชำระเงินที่แอป Wechat ของคุณ และกลับมาตรวจสอบสถานะการชำระเงินอีกครั้ง',
  Please_save_this_QR_Code_to_pay_on_your_banking_app_and_come_back_to_check_the_payment_status_again:
    'กรุณาบันทึก QR Code นี้ เพื่อชำระเงินที่แอปธนาคาร ของคุณ และ',
  qrCodeWarningMessage: 'กลับมาตรวจสอบสถานะการชำระเงินอีกครั้ง',
  Save_QR_Code: 'บันทึก QR Code',
  Payment_within: 'ชำระเงินภายใน {{time}}',
  count: 'จำนวน {{amount}} บาท',
  validUnit: 'เข้ารับบริการได้ :',
  tabs: {
    pending: 'รอการชำระ',
    history: 'ประวัติการชำระเงิน',
  },
  paymentMethods: {
    credit_card: 'บัตรเครดิต',
    alipay: 'Alipay',
    thai_qr: 'Thai QR',
    we_chat: "'We Chat",
  },
  details: {
    title: 'ใบแจ้งรายการรักษาพยาบาล',
    summaryTitle: 'ใบยืนยันการชำระเงิน',
    summaryTitle2: 'สรุปรายการ',
  },
  pending: {
    title: 'กรุณาชำระเงินค่ารักษาพยาบาล',
  },
  titleList: {
    untilDate: 'วันนี้ถึง {{date}}',
  },
  result: {
    eTex: {
      success: 'ระบบจะส่งใบเสร็จรับเงินอิเล็กทรอนิกส์ให้คุณ ตามอีเมลที่ได้กรอกไว้ภายใน 1 ชั่วโมง',
      descSuccess: 'กรุณาตรวจสอบใน Junkbox หากไม่พบอีเมล\nกรุณาส่งคำขอใหม่อีกครั้ง',
    },
    address: {
      success: 'การส่งคำขอสำเร็จ',
      descSuccess: 'กรุณารอรับใบเสร็จรับเงินตามช่องทางที่คุณเลือกรับไว้',
      fail: 'ส่งคำขอไม่สำเร็จ',
      descFail: 'กรุณาติดต่อโรงพยาบาล',
      REQUEST_BEING_PROCESSED: 'ท่านมีการทำรายการซ้ำ',
    },
  },
  menuRequest: {
    header: 'ขอต้นฉบับใบเสร็จรับเงิน',
    header2: 'ขอสำเนาใบเสร็จรับเงิน',
    pickup: 'รับด้วยตนเองที่เคาน์เตอร์การเงิน',
    delivery: 'ส่งผ่านไปรษณีย์',
  },
  moreInformation: {
    dozedave: 'คุณต้องการสะสม Dozedave',
  },
  error: {
    title1: 'เนื่องจากท่านไม่ได้ทำรายการ\nภายในระยะเวลาที่กำหนด',
    message1: 'ไม่สามารถขอใบเสร็จรับเงินอิเล็กทรอนิกส์\nได้เนื่องจากเกินระยะเวลา 90วัน',
    title2: 'กรุณาชำระเงินที่เคาน์เตอร์การเงิน',
    message2: 'หากต้องการขอใบเสร็จรับเงินอิเล็กทรอนิกส์กรุณาติดต่อโรงพยาบาล.',
  },
};
