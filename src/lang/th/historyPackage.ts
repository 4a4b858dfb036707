export default {
  historyPackage: 'ประวัติการสั่งแพ็กเกจ',
  listPackage: 'รายการสั่งซื้อแพ็กเกจ',
  orderSummary: 'ใบสรุปการสั่งซื้อ',
};
