export default {
  confirmCode: 'ยืนยันรหัสยืนยันตัวตน',
  resentAgain: 'ส่งอีกครั้ง',
  minute: 'นาที',
  refCode: 'รหัสอ้างอิง : {{refOTP}}',
  phone: 'เบอร์โทรศัพท์',
  email: 'อีเมล',
  forgetPin: 'ลืมรหัสผ่าน',
  forgetPinDescript: 'กรุณากรอกหมายเลขเบอร์โทรศัพท์ \n เพื่อทำการรีเซ็ตรหัสผ่าน',
};
