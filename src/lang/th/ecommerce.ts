export default {
  shoppingOnline: 'ซื้อสินค้าออนไลน์',
  chooseOnlinePurchasing: 'เลือกช่องทางการซื้อสินค้าออนไลน์',
  chooseHospitalYouWant: 'เลือกโรงพยาบาลที่คุณต้องการ',
};
