export default {
  myHealthPackeage: 'แพ็กเกจสุขภาพ',
  packagesforYou: 'แพ็กเกจสำหรับคุณ',
  allPackages: 'แพ็กเกจทั้งหมด',
  packageDetails: 'รายละเอียดแพ็กเกจ',
  labelSeach: 'ค้นหาโปรแกรมสุขภาพ',
  validUnit: 'เข้ารับบริการได้ถึง {{date}}',
  canBuyUntil: 'ซื้อได้ตั้งแต่ {{start_date}} - {{end_date}}',
  usageUntil: 'ใช้บริการได้ถึง {{start_date}} - {{end_date}}',
  availableAt: 'สาขาที่ให้บริการ',
  buyNow: 'ชำระเงิน',
};
