export default {
  showText: 'ไม่ต้องแสดงข้อความนี้อีก',
};
