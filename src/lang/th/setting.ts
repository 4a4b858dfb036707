export default {
  notification: 'ตั้งค่าการแจ้งเตือน',
  activateBio: 'ตั้งค่า Biometric',
  connectedAccounts: 'การเชื่อมต่อบัญชี',
  changePINCode: 'เปลี่ยน PIN',
  phoneNumber: 'เบอร์สำหรับเข้าสู่ระบบ',
  email: 'อีเมลสำหรับเข้าระบบ',
  plsSelectSetting: 'กรุณาเลือกการตั้งค่า',
};
