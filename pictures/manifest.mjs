/** What each picture that ships with the app is drawn from. README.md in this folder tells how to add one. */

/** The colours of src/constants/styles.ts, and soft tints of them. */
export const palette = {
  blue: '#0265AA',
  green: '#00A59B',
  orange: '#FFA840',
  red: '#F87865',
  dark: '#3C3C3C',
  gray: '#999999',
  silver: '#C9C9C9',
  inactive: '#829FB0',
  white: '#FFFFFF',
  mint: '#D5F1EE',
  sky: '#DCEEFB',
  cream: '#FFEBCF',
  rose: '#FDE3DD',
  mist: '#F1F6F9',
  qarBlue: '#3C7FA0',
  qarTeal: '#44C6C7',
  qarYellow: '#FCCA41',
};

/** The one line weight of all icons, on their grid of 24. */
export const LINE_WIDTH = 1.75;

/** An icon of the set, for places of up to 30 points. */
const line = (icon, color, options) => ({ icon, color, size: 96, ...options });
const solid = (icon, color, options) => line(icon, color, { solid: true, ...options });
/** For places of 35 to 50 points, mostly inside a round frame: softly filled, with room around it. */
const tile = (icon, options) => ({ icon, color: 'blue', tint: 'mint', box: 32, size: 150, ...options });
/** Fills its place: arrows, ticks and signs that are drawn very small. */
const sign = (icon, color, options) => line(icon, color, { box: 17, ...options });
/** A round button. */
const disc = (icon, color, options) => line(icon, 'white', { disc: color, ...options });
/** A drawing of this folder, as many pixels wide as `size` says; `colors` exchanges colours, `words` fills in texts. */
const own = (drawing, size, options) => ({ drawing, size, ...options });

const inside = (icon, x, y, width, options) => ({ inside: { icon, x, y, width, ...options } });

const tabBar = {
  'icons/homeActive.png': solid('home', 'blue'),
  'icons/homeInActive.png': line('home', 'inactive'),
  'icons/folderActive.png': solid('folder', 'blue', inside('heart', 7.25, 8.4, 9.5, { solid: true, color: 'white' })),
  'icons/folderInActive.png': line('folder', 'inactive', inside('heart', 7.25, 8.4, 9.5, { solid: true })),
  'icons/calendarActive.png': solid('calendar-event', 'blue'),
  'icons/calendarInActive.png': line('calendar-event', 'inactive', { tint: 'inactive', filled: [4] }),
  'icons/coinActive.png': solid('circle', 'blue', inside('star', 6.5, 6.3, 11, { solid: true, color: 'white' })),
  'icons/coinInActive.png': line('circle', 'inactive', inside('star', 6.5, 6.3, 11, { solid: true })),
  'icons/userActive.png': solid('user', 'blue'),
  'icons/userInActive.png': line('user', 'inactive'),
};

const app = {
  'app/icon.png': own('app-icon', 1024),
  'app/adaptive-icon.png': own('app-icon-foreground', 1024),
  // Android shows its outline alone.
  'app/notification.png': own('logo-mark', 96),
  'app/splash.png': own('splash', 600),
  'app/favicon.png': own('favicon', 96),
  'icons/VitaroLogo.png': own('logo', 640),
  'icons/VitaroMark.png': own('person-mark', 300),
};

const signs = {
  'icons/Arrow.png': sign('chevron-left', 'blue', { line: 1.9 }),
  'icons/ArrowRight.png': sign('chevron-right', 'blue', { line: 1.1 }),
  'icons/ArrowSeemore.png': sign('arrow-right', 'green', { box: 20 }),
  'icons/chevron-up.png': line('chevron-up', 'white'),
  'icons/checkMark.png': sign('check', 'blue', { box: 20, line: 2.6 }),
  'icons/radio.png': solid('circle', 'blue'),
  'icons/Plus.png': sign('plus', 'dark', { box: 18 }),
  'icons/Minus.png': sign('minus', 'dark', { box: 18 }),
  'icons/roundArrow.png': disc('chevron-right', 'green'),
  'icons/RoundPlus.png': disc('plus', 'green'),
  'icons/ButtonGuestDropdown.png': disc('login-2', 'green'),
  'icons/plusOutline.png': line('circle-plus', 'green'),
  'icons/copy-add-dotted-line.png': line('circle-dashed-plus', 'orange'),
  'icons/checkAcceptGreen.png': solid('circle-check', 'green'),
  'icons/editPen.png': line('pencil', 'blue'),
  'icons/searchInput.png': line('search', 'inactive'),
  'icons/information.png': line('info-circle', 'blue'),
  'icons/clock.png': line('clock', 'orange'),
  'icons/Bell.png': line('bell', 'blue', { tint: 'white' }),
  'icons/phone.png': line('phone', 'green'),
  'icons/copy.png': line('copy', 'blue'),
  'icons/download.png': line('download', 'blue'),
  'icons/document-file-download.png': line('file-download', 'blue'),
  'icons/iconRotate.png': line('rotate-rectangle', 'blue'),
  'icons/deletePincode.png': line('backspace', 'blue'),
  'icons/heartFull.png': solid('heart', 'red'),
  'icons/heartOutline.png': line('heart', 'silver'),
  'icons/heartbeat.png': line('heartbeat', 'red'),
  'icons/stethoscope.png': line('stethoscope', 'green'),
  'icons/chartLine.png': line('chart-line', 'blue'),
  'icons/calendarGreen.png': line('calendar-plus', 'green'),
  'icons/calendarOrange.png': line('calendar', 'orange'),
  'icons/Book.png': line('book', 'blue', { tint: 'sky' }),
  'icons/playVideo.png': disc('player-play', 'blue', { solid: true, size: 150 }),
  'icons/uploadImgDevices.png': line('photo-up', 'blue', { size: 150 }),
};

const signIn = {
  'icons/OutLinePhone.png': line('device-mobile', 'dark'),
  'icons/OutlineEmail.png': line('mail', 'dark'),
  'icons/appleLogo.png': solid('apple', 'dark'),
  'icons/googleLogo.png': line('letter-g', 'blue', { line: 2.4 }),
  'icons/iconApple.png': disc('apple', 'dark', { solid: true, size: 150 }),
  'icons/iconGoogle.png': disc('letter-g', 'blue', { size: 150 }),
  'icons/face-id.png': line('face-id', 'green', { size: 180 }),
  'icons/fingers-print.png': line('fingerprint', 'green', { size: 240 }),
  'icons/LineOAIcon.png': solid('message-dots', 'white'),
};

const tiles = {
  'icons/icon-favorite.png': tile('heart'),
  'icons/icon-family.png': tile('users'),
  'icons/icon-home.png': tile('home'),
  'icons/icon-atm.png': tile('credit-card'),
  'icons/CalendarHotMenu.png': tile('calendar', inside('heart', 7.5, 11.2, 9, { solid: true })),
  'icons/icon-medicine-receipt.png': tile('report-medical'),
  'icons/icon-order-receipt.png': tile('receipt'),
  'icons/settings.png': tile('settings'),
  'icons/shield.png': tile('shield', inside('check', 7.5, 7.5, 9)),
  'icons/ShoppingCart.png': tile('shopping-cart'),
  'icons/medicine.png': tile('pill'),
  'icons/ChatHotMenu.png': tile('message-circle'),
  'icons/connect.png': tile('link', { box: 28 }),
  'icons/payCash.png': tile('wallet'),
  'icons/socialSecurity.png': tile('shield', inside('heart', 7, 7.2, 10, { solid: true })),
  'icons/healthLife.png': tile('umbrella'),
  'icons/insuranceWithSocialSecurity.png': tile('shield', inside('plus', 7, 7, 10)),
  'icons/headContracting.png': tile('building-skyscraper'),
  'icons/iconDoctor.png': tile('stethoscope', { box: 28 }),
  'icons/doctorEarLoadApp.png': tile('ear-scan'),
  'icons/calendar-schedule-stethoscope.png': tile('calendar-heart'),
  'icons/doctorNavigation.png': tile('nurse'),
  'icons/marketingSetting.png': tile('speakerphone'),
  'icons/healthSetting.png': tile('heart-rate-monitor'),
  'icons/termConditionSetting.png': tile('file-text-shield'),
  'icons/docImading.png': tile('file', inside('bone', 6.5, 8.7, 11, { solid: true })),
  'icons/XRayFolder.png': tile('folder', inside('bone', 6.5, 7.7, 11, { solid: true })),
  'icons/Email.png': tile('mail'),
  'icons/CD.png': tile('disc'),
  'icons/documentFile.png': tile('report-analytics'),
  'icons/MobileQr.png': own('phone-qr', 150),
  'icons/relationshipConnect.png': tile('heart-handshake'),
  'icons/stepDocument.png': tile('clipboard-list'),
  'icons/hospitalFamily.png': tile('building-hospital'),
  'icons/documentConsent.png': tile('file-check'),
  'icons/cid.png': tile('id'),
  'icons/docTermOfUs.png': tile('file-text-heart'),
  'icons/consentFamily.png': tile('users-heart'),
  'icons/qrcode-phone.png': tile('qrcode'),
  'icons/MoreHotMenu.png': tile('layout-grid'),
  'icons/GroupDoc.png': tile('clipboard-heart'),
  'icons/ShopHotMenu.png': tile('shopping-bag'),
  'icons/Two_Tone.png': tile('building-hospital'),
  'icons/qarVitalSignIcon.png': tile('device-watch-heart'),
  'icons/qarRightsIcon.png': tile('certificate', { box: 26 }),
  'icons/qarAppleHealth.png': disc('heart', 'red', { solid: true, size: 150 }),
  'icons/qarGoogleFitIcon.png': disc('activity', 'green', { size: 150 }),
};

const healthRecords = {
  'icons/testTube.png': tile('test-pipe'),
  'icons/syringeVaccine.png': tile('vaccine'),
  'icons/allergy.png': tile('pill-off'),
  'icons/checkUp.png': tile('clipboard-heart'),
  'icons/Pager.png': line('report-medical', 'blue'),
  'icons/testTube-green.png': line('test-pipe', 'green'),
  'icons/x-ray-bone.png': line('bone', 'blue'),
  'icons/chart.png': line('chart-line', 'green'),
  'icons/lock.png': line('lock', 'inactive'),
  'mock/BgMyHealth.png': own('calm-background', 780),
};

const laboratory = {
  'icons/UrologyClinic.png': own('kidneys', 120),
  'icons/Gastroenterology.png': own('stomach', 120),
  'icons/ears.png': line('ear', 'blue', { tint: 'white', size: 120 }),
  'icons/Hematology.png': tile('droplet'),
  'icons/BloodChemistry.png': tile('test-pipe'),
  'icons/UrineAnalysis.png': tile('flask-2'),
  'icons/Immunology.png': tile('virus'),
  'icons/LabOther.png': tile('microscope'),
};

const vaccines = {
  'icons/Syringe.png': line('vaccine', 'blue'),
  'icons/vaccineGreen.png': line('vaccine', 'green'),
  'icons/vaccineOrange.png': line('vaccine', 'orange'),
  'icons/vaccineOutline.png': line('vaccine', 'inactive'),
  'icons/vaccineTable.png': line('vaccine-bottle', 'green'),
  'icons/syringeVaccineNew.png': line('vaccine', 'green'),
  'icons/syringeVaccineNewOrange.png': line('vaccine', 'orange'),
};

const faded = { colors: { red: 'silver', rose: 'mist', orange: 'silver', blue: 'silver' } };
const results = {
  'icons/Success.png': own('success', 390),
  'icons/Error.png': own('error', 390),
  'icons/Unknown.png': own('unknown', 390),
  'icons/cancel.png': own('cancelled', 390),
  'icons/DisableError.png': own('error', 390, faded),
  'icons/notFound.png': own('not-found', 390),
  'icons/loginIcon.png': own('login', 390),
  'icons/otpPhone.png': own('code-by-phone', 390),
  'icons/otpEmail.png': own('code-by-email', 390),
  'icons/searchData.png': own('record-search', 780),
  'mock/comingSoon.png': own('coming-soon', 480),
};

const people = {
  'icons/DoctorProfileDefault.png': own('doctor-silhouette', 300),
  'icons/me-mock.png': own('person-me', 180),
  'icons/family-mock.png': own('person-family', 180),
  'icons/another-mock.png': own('person-other', 180),
  'mock/mockUser.png': own('person-silhouette', 300),
  'mock/doctorAppointment.png': own('doctor', 300),
};

/** Marks of our own that name the method; nobody's logo. */
const payment = {
  'icons/credit.png': own('pay-card', 280),
  'icons/promtpayMini.png': own('pay-thai-qr', 420),
  'icons/alipay.png': own('pay-alipay', 420),
  'icons/weChat.png': own('pay-wechat', 420),
  'icons/kplus.png': own('pay-kplus', 280),
};

const brands = {
  'mock/sorvana.png': own('sorvana', 420),
  'mock/sorvanaSignIn.png': own('sorvana', 420),
  'mock/belmoraSignIn.png': own('belmora', 420),
};

/** Texts lie over all of these: they stay light and quiet where a text may come. */
const backgrounds = {
  'mock/BgDefault.png': own('header', 780),
  'mock/SubmenuBGHeader.png': own('header-submenu', 780),
  'mock/BgHome.png': own('home-header', 780),
  'mock/BgSplashScreen.png': own('sign-in-background', 390),
  'mock/BgLineShadow.png': own('calm-background', 780),
  'mock/BgQuestions.png': own('calm-background', 780),
  'mock/BgECommerce.png': own('calm-background', 780),
  'mock/bgPhoneHeader.png': own('header', 780),
  'mock/bg_fade.png': own('fade', 390),
  'mock/profileBG.png': own('patient-card', 1074),
  'mock/SecondProfileBG.png': own('patient-card', 1074, { colors: { blue: 'green' } }),
  'mock/BgClinicTopRank.png': own('clinic-tile', 738),
  'mock/smartNavigationBG.png': own('smart-card', 1074),
  'mock/announcementBG.png': own('announcement', 740),
};

/** The partner service for online consultations keeps its own colours. */
const qar = { colors: { blue: 'qarBlue', green: 'qarTeal', orange: 'qarYellow' } };
const teleconsultation = {
  'icons/OmbrixHotMenu.png': tile('video', inside('plus', 4, 7, 10)),
  'icons/qarLoading2.png': own('tele-records', 390, qar),
  'icons/qarLoading.png': own('tele-steps', 360, qar),
  'icons/qarCallDoctorIcon.png': tile('stethoscope'),
  'icons/qarSelfSelect.png': tile('user-search'),
  'icons/qarButtonHealthIcon.png': tile('message-circle', inside('heart', 7, 7, 10, { solid: true })),
  'icons/qarButtonAppointIcon.png': tile('calendar-plus'),
  'icons/qarRightPreserveIcon.png': tile('layout-grid'),
  'icons/qarCalendar.png': line('calendar', 'qarBlue'),
  'icons/qarVideoIconDoctorCard.png': line('video', 'qarBlue'),
  'icons/qarLoveIcon.png': solid('heart', 'red'),
  'icons/qarVideoIcon.png': line('video', 'white', { size: 120 }),
  'icons/qarWhiteCross.png': line('x', 'white', { size: 120 }),
  'icons/qarBell.png': line('bell', 'qarBlue', { size: 120 }),
  'icons/qarPrivilegeIcon.png': line('award', 'orange', { size: 180 }),
  'icons/qarCloudDoctor.png': own('doctor-call', 300),
  'icons/qarLinkWhite.png': line('link', 'white'),
  'icons/qarGlobe.png': line('world', 'blue', { size: 200 }),
  'icons/qarNotice.png': line('alert-circle', 'orange', { size: 120 }),
  'icons/qarRightWalletIcon.png': tile('wallet'),
  'icons/qarSsoIcon.png': tile('building-hospital'),
  'icons/qarShieldIcon.png': tile('shield-check'),
  'icons/qarShieldSso.png': tile('shield-plus'),
  'icons/qarHeart.png': solid('heart', 'red'),
  'icons/clinicSelectIcon.png': line('stethoscope', 'qarBlue'),
  'icons/clinicTypeIcon.png': tile('stethoscope', { color: 'qarBlue', size: 270 }),
  'icons/qarFliter.png': line('adjustments-horizontal', 'qarBlue'),
  'icons/InitialSymptomsIcon.png': tile('clipboard-heart', { color: 'qarBlue', size: 180 }),
  'icons/qarClinicFoundIcon.png': tile('building-hospital', { color: 'qarBlue', size: 600 }),
  'icons/QarMorningIcon.png': line('sun', 'qarYellow', { size: 105 }),
  'mock/qarBgLineShadow.png': own('calm-background', 780, qar),
  'mock/QarMockLoading.png': own('doctor-call', 600, qar),
  'mock/qarPhoneWaiting.png': disc('phone-call', 'qarTeal', { size: 240 }),
  'icons/qarMicrophone.png': line('microphone', 'white', { size: 120 }),
  'icons/qarChat.png': line('message-dots', 'white', { size: 120 }),
  'icons/qarSwitchCamera.png': line('refresh', 'white', { size: 120 }),
  'icons/qarRadarIcon.png': own('tele-radar', 600),
  'mock/QarTeleSeachClinicBackground.png': own('tele-holding', 780),
  'mock/qarOTP.png': own('code-by-phone', 390, qar),
  'mock/qarCard.png': own('tele-card', 1053),
  'mock/qarHome.png': own('tele-home', 1170),
  'mock/qarIntroduction.png': own('tele-introduction', 900),
  'mock/qarPromotion.png': own('tele-promotion', 1170),
  'mock/qarLogo.png': own('tele-logo', 600),
};

const newApp = (words) => own('new-app', 900, { words });
const illustrations = {
  'mock/AllYouCanFits.png': own('exercise', 1080),
  'mock/package1.png': own('package', 750),
  'mock/lineContact.png': own('chat-contact', 900),
  'mock/forceupdate_th.png': newApp({
    greeting: 'สวัสดี คุณมานี',
    hospital: 'โรงพยาบาลซอร์วานา',
    appointments: 'นัดหมาย',
    payments: 'ชำระเงิน',
    doctor: 'พบแพทย์',
    contact: 'ติดต่อเรา',
    next: 'นัดหมายครั้งต่อไป',
    date: 'พุธ 12 มี.ค. 09:30 น.',
    details: 'ดูรายละเอียด',
    packages: 'แพ็กเกจยอดนิยม',
  }),
  'mock/forceupdate_en.png': newApp({
    greeting: 'Hi, Manee',
    hospital: 'Sorvana Hospital',
    appointments: 'Visits',
    payments: 'Payments',
    doctor: 'Doctor',
    contact: 'Contact',
    next: 'Your next visit',
    date: 'Wed 12 Mar, 09:30',
    details: 'See details',
    packages: 'Popular packages',
  }),
};

export const pictures = {
  ...tabBar,
  ...app,
  ...signs,
  ...signIn,
  ...tiles,
  ...healthRecords,
  ...laboratory,
  ...vaccines,
  ...results,
  ...people,
  ...payment,
  ...brands,
  ...backgrounds,
  ...teleconsultation,
  ...illustrations,
  'icons/dozEdave.png': own('fit-points', 210),
  'icons/FolderAddress.png': own('folder-address', 390),
  'mock/memberCard2.png': own('member-card', 1074),
};
