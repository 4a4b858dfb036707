export default {
  appointment: {
    status: 'สถานะ :',
    clinic: 'คลินิก :',
    checkin: 'ไปเช็คอินที่โรงพยาบาล',
    nextStep: 'ขั้นตอนถัดไป',
  },
  seeDetail: 'ดูรายละเอียด',
  payment: {
    title: 'ใบแจ้งรายการรักษาพยาบาล',
    total: 'ยอดรวม :',
    dateTime: 'วันที่ และเวลา :',
  },
  drug: {
    success: 'รับยาสำเร็จ ',
    fail: 'รับยาไม่สำเร็จ',
  },
};
