export default {
  notification: 'การแจ้งตือน',
  readAll: 'อ่านทั้งหมด',
  unread: 'ยังไม่ได้อ่าน',
};
