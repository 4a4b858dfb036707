export default {
  confirmCode: 'OTP Verification',
  resentAgain: 'Resend in',
  minute: 'minute',
  refCode: 'Ref Code : {{refOTP}}',
  phone: 'Phone number',
  email: 'Email',
  forgetPin: 'Forget Pin',
  forgetPinDescript: 'Please enter your phone number to reset pin password',
};
