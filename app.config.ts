import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { withPodfile } from 'expo/config-plugins';
import addresses from './src/constants/addresses.json';

/**
 * One app, several builds: VITARO_VARIANT names the one to make. They differ in the application id alone,
 * from which the running app picks its settings (src/constants/environment.ts).
 */
const VARIANTS = {
  dev: { suffix: '.dev', name: 'Vitaro Dev' },
  sit: { suffix: '.sit', name: 'Vitaro SIT' },
  'uat.a': { suffix: '.uat.a', name: 'Vitaro UAT A' },
  'uat.b': { suffix: '.uat.b', name: 'Vitaro UAT B' },
  'uat.c': { suffix: '.uat.c', name: 'Vitaro UAT C' },
  prod: { suffix: '', name: 'Vitaro' },
  qar: { suffix: '.qar', name: 'Qarion' },
} as const;

const variant = process.env.VITARO_VARIANT ?? 'dev';
const build = VARIANTS[variant as keyof typeof VARIANTS];
if (!build) throw new Error(`VITARO_VARIANT is "${variant}"; it must be one of ${Object.keys(VARIANTS).join(', ')}`);

const applicationId = `com.vitaro.app${build.suffix}`;

/** Push messages, analytics and crash reports need the project's own service files; without them they stay off. */
const services = { android: './google-services.json', ios: './GoogleService-Info.plist' };
const hasServices = existsSync(services.android) && existsSync(services.ios);

/** What an iPhone says when it asks whether the app may. It speaks the phone's language, not the app's. */
const REASONS = {
  NSCameraUsageDescription: {
    en: 'Vitaro uses the camera for video consultations, to scan codes and to take your profile picture.',
    th: 'Vitaro ใช้กล้องเพื่อปรึกษาแพทย์ผ่านวิดีโอ สแกนรหัส และถ่ายรูปโปรไฟล์ของคุณ',
  },
  NSMicrophoneUsageDescription: {
    en: 'Vitaro uses the microphone so that the doctor hears you.',
    th: 'Vitaro ใช้ไมโครโฟนเพื่อให้แพทย์ได้ยินเสียงของคุณ',
  },
  NSPhotoLibraryUsageDescription: {
    en: 'Vitaro opens your photos so that you can choose a picture.',
    th: 'Vitaro เปิดคลังรูปภาพเพื่อให้คุณเลือกรูป',
  },
  NSPhotoLibraryAddUsageDescription: {
    en: 'Vitaro saves slips, receipts and QR codes to your photos.',
    th: 'Vitaro บันทึกใบนัด ใบเสร็จ และคิวอาร์โค้ดลงในคลังรูปภาพของคุณ',
  },
  NSFaceIDUsageDescription: {
    en: 'Vitaro uses Face ID to unlock the app.',
    th: 'Vitaro ใช้ Face ID เพื่อปลดล็อกแอป',
  },
  NSCalendarsUsageDescription: {
    en: 'Vitaro adds your appointments to your calendar.',
    th: 'Vitaro เพิ่มนัดหมายลงในปฏิทินของคุณ',
  },
  NSCalendarsFullAccessUsageDescription: {
    en: 'Vitaro adds your appointments to your calendar.',
    th: 'Vitaro เพิ่มนัดหมายลงในปฏิทินของคุณ',
  },
  NSLocationWhenInUseUsageDescription: {
    en: 'Vitaro finds the hospital nearest to you.',
    th: 'Vitaro ค้นหาโรงพยาบาลที่อยู่ใกล้คุณที่สุด',
  },
};

const reasonsIn = (language: 'en' | 'th') =>
  Object.fromEntries(Object.entries(REASONS).map(([key, texts]) => [key, texts[language]]));

const POD_SETTING = '$RNFirebaseDisableSPM = true';

/** Firebase's other way of installing refuses the static frameworks that the rest of the app is built with. */
const withFirebasePods = (config: ExpoConfig): ExpoConfig =>
  withPodfile(config, (project) => {
    const { contents } = project.modResults;
    if (!contents.includes(POD_SETTING)) project.modResults.contents = `${POD_SETTING}\n${contents}`;
    return project;
  });

const config: ExpoConfig = {
  name: build.name,
  slug: 'vitaro',
  scheme: 'vitaro',
  version: '3.0.0',
  orientation: 'portrait',
  icon: './src/assets/images/app/icon.png',
  ios: {
    bundleIdentifier: applicationId,
    supportsTablet: false,
    usesAppleSignIn: true,
    associatedDomains: [`applinks:${addresses.appLinks}`],
    googleServicesFile: hasServices ? services.ios : undefined,
    infoPlist: {
      // Wide tables may be read sideways; the app itself starts and stays upright.
      UISupportedInterfaceOrientations: [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationLandscapeLeft',
        'UIInterfaceOrientationLandscapeRight',
      ],
      ...reasonsIn('en'),
    },
  },
  locales: { en: { ios: reasonsIn('en') }, th: { ios: reasonsIn('th') } },
  android: {
    package: applicationId,
    // A copy would give another phone this one's device code, by which the back ends tell them apart.
    allowBackup: false,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{ scheme: 'https', host: addresses.appLinks }],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
    permissions: [
      'android.permission.CAMERA',
      'android.permission.RECORD_AUDIO',
      'android.permission.MODIFY_AUDIO_SETTINGS',
    ],
    googleServicesFile: hasServices ? services.android : undefined,
    adaptiveIcon: { foregroundImage: './src/assets/images/app/adaptive-icon.png', backgroundColor: '#FFFFFF' },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/images/app/favicon.png' },
  plugins: [
    [
      'expo-splash-screen',
      { image: './src/assets/images/app/splash.png', imageWidth: 200, backgroundColor: '#FFFFFF' },
    ],
    'expo-secure-store',
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT' }],
    [
      'expo-notifications',
      { icon: './src/assets/images/app/notification.png', enableBackgroundRemoteNotifications: true },
    ],
    'expo-apple-authentication',
    'expo-calendar',
    ['expo-media-library', { granularPermissions: ['photo', 'video'] }],
    ...(hasServices ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics'] : []),
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
  ],
};

export default withFirebasePods(config);
