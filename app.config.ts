import { existsSync, readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withInfoPlist,
  withMainActivity,
  withMainApplication,
  withPodfile,
} from 'expo/config-plugins';
import { build as buildNumber, version } from './package.json';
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

/** Push messages, analytics and crash reports need the project's own service files; without both they stay off. */
const services = { android: './google-services.json', ios: './GoogleService-Info.plist' };
const missingServices = Object.values(services).filter((file) => !existsSync(file));
const hasServices = missingServices.length === 0;

const NO_REMINDERS = { en: 'Vitaro does not use your reminders.', th: 'Vitaro ไม่ใช้รายการเตือนความจำของคุณ' };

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
  NSCalendarsWriteOnlyAccessUsageDescription: {
    en: 'Vitaro adds your appointments to your calendar.',
    th: 'Vitaro เพิ่มนัดหมายลงในปฏิทินของคุณ',
  },
  NSLocationWhenInUseUsageDescription: {
    en: 'Vitaro finds the hospital nearest to you.',
    th: 'Vitaro ค้นหาโรงพยาบาลที่อยู่ใกล้คุณที่สุด',
  },
  // Never shown. The store wants a text for whatever a package could ask, and these packages can do more than is used.
  NSCalendarsFullAccessUsageDescription: {
    en: 'Vitaro adds your appointments to your calendar.',
    th: 'Vitaro เพิ่มนัดหมายลงในปฏิทินของคุณ',
  },
  NSRemindersUsageDescription: NO_REMINDERS,
  NSRemindersFullAccessUsageDescription: NO_REMINDERS,
  NSMotionUsageDescription: {
    en: 'Vitaro does not use your movements.',
    th: 'Vitaro ไม่ใช้ข้อมูลการเคลื่อนไหวของคุณ',
  },
};

const reasonsIn = (language: 'en' | 'th') =>
  Object.fromEntries(Object.entries(REASONS).map(([key, texts]) => [key, texts[language]]));

const POD_SETTINGS = `# Firebase's other way of installing refuses the static frameworks that the rest of the app is built with.
$RNFirebaseDisableSPM = true
$RNFirebaseAnalyticsWithoutAdIdSupport = true
`;

const withPodSettings = (config: ExpoConfig): ExpoConfig =>
  withPodfile(config, (project) => {
    const { contents } = project.modResults;
    if (!contents.includes(POD_SETTINGS)) project.modResults.contents = POD_SETTINGS + contents;
    return project;
  });

/** Whoever started the app before is no reason to open anything now: Android hands out an old link again and again. */
const FORGET_EARLIER_START = `if (savedInstanceState != null || intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      setIntent(Intent())
    }
    `;

const KEEP_NEW_START = `  private var wasShown = false

  override fun onResume() {
    super.onResume()
    wasShown = true
  }

  override fun onNewIntent(intent: Intent) {
    super.onNewIntent(intent)
    if (!wasShown) setIntent(intent)
  }

`;

const before = (source: string, place: string, added: string): string => {
  if (source.includes(added)) return source;
  if (!source.includes(place)) throw new Error(`Expo's native project no longer has "${place.trim()}"`);
  return source.replace(place, () => added + place);
};

/**
 * Android may close the app while the patient is in the bank's. It then makes the activity anew with whatever had
 * started it first, an old payment's link perhaps, and hands over the new link before anybody listens.
 */
const withLinkOfThisStart = (config: ExpoConfig): ExpoConfig =>
  withMainActivity(config, (project) => {
    let { contents } = project.modResults;
    contents = before(contents, 'import android.os.Build\n', 'import android.content.Intent\n');
    contents = before(contents, 'super.onCreate(null)', FORGET_EARLIER_START);
    contents = before(contents, '  override fun onCreate(', KEEP_NEW_START);
    project.modResults.contents = contents;
    return project;
  });

const IMPORT_APPEARANCE = 'import androidx.appcompat.app.AppCompatDelegate\n';
const LIGHT_ALWAYS = 'AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_NO)\n    ';

/** The app is white by night too: so is the window behind it, and the buttons below it can be seen. */
const withLightAndroid = (config: ExpoConfig): ExpoConfig =>
  withMainApplication(config, (project) => {
    const { contents } = project.modResults;
    const known = before(contents, 'import com.facebook.react.PackageList\n', IMPORT_APPEARANCE);
    project.modResults.contents = before(known, 'loadReactNative(this)', LIGHT_ALWAYS);
    return project;
  });

/** Else another app could put its own screen into the task that Vitaro's icon opens. */
const withOwnTask = (config: ExpoConfig): ExpoConfig =>
  withAndroidManifest(config, (project) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    activity.$['android:taskAffinity'] = '';
    return project;
  });

const NO_ROOM = `URLCache.shared.memoryCapacity = 0
    URLCache.shared.diskCapacity = 0
    `;

/** An iPhone keeps answers by their address alone, which is the same for everybody, and readable after the sign-out. */
const withoutKeptAnswers = (config: ExpoConfig): ExpoConfig =>
  withAppDelegate(config, (project) => {
    project.modResults.contents = before(project.modResults.contents, 'let delegate = ReactNativeDelegate()', NO_ROOM);
    return project;
  });

const HOW_TO_GO_ON = 'Put in the files of this variant, or take both away: then it has no push messages.';

/**
 * Whoever has put in one file wants push messages, and would miss them only on the phone. The files of one variant
 * cannot serve another, and the build itself would stop only half-way.
 */
const mustKnowThisApp = (file: string, name: RegExp): void => {
  if (!hasServices) throw new Error(`${missingServices[0]} is missing. ${HOW_TO_GO_ON}`);
  const known = [...readFileSync(file, 'utf8').matchAll(name)].map(([, id]) => id);
  if (known.includes(applicationId)) return;
  throw new Error(`${file} belongs to ${known[0] ?? 'no app'}, and this build is ${applicationId}. ${HOW_TO_GO_ON}`);
};

const withOwnServices = (config: ExpoConfig): ExpoConfig => {
  const withAndroid = withAndroidManifest(config, (project) => {
    mustKnowThisApp(services.android, /"package_name":\s*"([^"]+)"/g);
    return project;
  });
  return withInfoPlist(withAndroid, (project) => {
    mustKnowThisApp(services.ios, /<key>BUNDLE_ID<\/key>\s*<string>([^<]+)/g);
    return project;
  });
};

const config: ExpoConfig = {
  name: build.name,
  slug: 'vitaro',
  scheme: 'vitaro',
  version,
  orientation: 'portrait',
  icon: './src/assets/images/app/icon.png',
  ios: {
    bundleIdentifier: applicationId,
    supportsTablet: false,
    usesAppleSignIn: true,
    buildNumber: String(buildNumber),
    config: { usesNonExemptEncryption: false },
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
    versionCode: buildNumber,
    backgroundColor: '#FFFFFF',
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
    // Packages bring them along; saving a picture needs none of them, and nobody here may be followed by advertisers.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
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
    ['expo-calendar', { writeOnlyAccess: true }],
    ['expo-location', { locationAlwaysAndWhenInUsePermission: false, locationAlwaysPermission: false }],
    ['expo-media-library', { granularPermissions: [] }],
    ...(hasServices ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics'] : []),
    ['expo-build-properties', { ios: { useFrameworks: 'static', enableSceneSupport: true } }],
  ],
};

const phoneConfig = [withPodSettings, withoutKeptAnswers, withLinkOfThisStart, withLightAndroid, withOwnTask].reduce(
  (changed, change) => change(changed),
  config,
);
export default missingServices.length === 2 ? phoneConfig : withOwnServices(phoneConfig);
