export default {
  shoppingOnline: 'Online Store',
  chooseOnlinePurchasing: 'Select Online Store',
  chooseHospitalYouWant: 'Choose the hospital you want',
};
