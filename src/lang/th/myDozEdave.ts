export default {
  noDataUri: 'ไม่มีข้อมูล \n กรุณาติดต่อโรงพยาบาล โทร 5150.',
};
