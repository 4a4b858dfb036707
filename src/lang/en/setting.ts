export default {
  notification: 'Notifications',
  activateBio: 'Activate Biometric',
  connectedAccounts: 'Connected Accounts',
  changePINCode: 'Change PIN Code',
  phoneNumber: 'Phone Number :',
  email: 'Email :',
  plsSelectSetting: 'Please select settings.',
};
