export default {
  myAddress: 'ที่อยู่ของฉัน',
};
