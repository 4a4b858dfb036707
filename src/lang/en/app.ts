/** What the hospitals' own texts leave out: names of controls that show no words, and moments without an answer. */
export default {
  control: {
    clearText: 'Clear',
    english: 'English language',
    teleconsultation: 'Teleconsultation mode',
    changePicture: 'Change profile picture',
    profilePicture: 'Profile picture',
    progress: 'Progress',
    previousMonth: 'Previous month',
    nextMonth: 'Next month',
    zoomOut: 'Zoom out',
    zoomIn: 'Zoom in',
    fewer: 'Fewer',
    more: 'More',
    copy: 'Copy',
    copyTrackingNumber: 'Copy the tracking number',
    turnScreen: 'Turn the screen',
    attachPicture: 'Attach a picture',
    removePicture: 'Remove picture',
    raise: 'Raise',
    lower: 'Lower',
    onlyOnlineClinics: 'Only clinics that are online',
    muteMicrophone: 'Mute the microphone',
    turnOffCamera: 'Turn off the camera',
    switchCamera: 'Switch the camera',
    chat: 'Chat',
  },
  leaveCall: 'Leave the consultation with the doctor?',
  retry: 'Try again',
  date: { day: 'Day', month: 'Month', year: 'Year' },
  lab: { normal: 'Normal', outside: 'Outside normal range' },
  consentMissing: 'Consent not given yet',
  device: {
    allowCamera: 'Please allow the use of the camera in the device settings',
    allowLocation:
      'Please allow access to your location in the device settings, so that we can find hospitals near you',
    noLocation: 'Your location was not found. Please turn on location services and try again',
  },
  payment: {
    checking: 'Checking your payment',
    unknown: 'We have not received the result yet',
    doNotRepeat:
      'If the money has left your account, please do not pay again. You can follow the status under Medical Expenses.',
    unknownOrder:
      'We have not received the result yet. If the money has left your account, please do not pay again: this page tells you as soon as it arrives.',
    needsEmail: 'Please add your e-mail address',
  },
};
