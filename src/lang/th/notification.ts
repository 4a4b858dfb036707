export default {
  notification: 'การแจ้งตือน',
  readAll: 'อ่านทั้งหมด',
};
