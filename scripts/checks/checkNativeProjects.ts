import { copyFileSync, readdirSync, readFileSync, symlinkSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { inOwnFolder } from '../inOwnFolder';
import { listFiles } from '../listFiles';
import { runExpo } from '../runExpo';
import { runTool } from '../runTool';
import { countReports, type Outcome } from './outcome';
import { SERVICES } from './startPhoneBundle/services';

/** A text in a file whose path ends so. */
type Expected = [ending: string, text: string];

interface Build {
  /** The name under the app's icon. */
  label: string;
  settings: Record<string, string>;
  /** What this build has beside what all have. */
  expected?: Expected[];
}

const BUILDS: Build[] = [
  {
    label: 'Marsolv',
    settings: SERVICES,
    expected: [
      ['app/build.gradle', 'sentry.gradle'],
      ['project.pbxproj', 'sentry-xcode.sh'],
    ],
  },
  { label: 'Ortex', settings: { THIRD_PARTY: 'ortex' } },
  { label: 'Zelt', settings: { THIRD_PARTY: 'zelt' } },
  {
    label: 'Brismar Installer',
    settings: { INSTALLER_VARIANT: 'brismar' },
    expected: [
      ['app/build.gradle', "applicationId 'zir.uduvizedav.installer'"],
      ['main/AndroidManifest.xml', 'android:networkSecurityConfig="@xml/network_security_config"'],
      ['main/res/xml/network_security_config.xml', '>192.168.43.1</domain>'],
      ['debug/res/xml/network_security_config.xml', '<base-config cleartextTrafficPermitted="true"'],
      ['AndroidManifest.xml', 'android.permission.BLUETOOTH_CONNECT'],
      ['MarsolvApp/Info.plist', 'NSLocalNetworkUsageDescription'],
      ['AndroidManifest.xml', 'android.permission.BLUETOOTH_SCAN'],
      ['MarsolvApp/Info.plist', 'NSAllowsLocalNetworking'],
      ['MarsolvApp.entitlements', 'HotspotConfiguration'],
      ['MarsolvApp.entitlements', 'networking.wifi-info'],
    ],
  },
];

/** What the phones' systems must find. */
const EXPECTED: Expected[] = [
  ['app/build.gradle', 'release.signingConfig = upload'],
  ['AndroidManifest.xml', 'android.permission.ACCESS_FINE_LOCATION'],
  ['AndroidManifest.xml', 'android.permission.POST_NOTIFICATIONS'],
  ['AndroidManifest.xml', 'android.permission.CAMERA'],
  ['MainActivity.kt', '"main"'],
  // Both just before React Native starts, whose requests would leave the login token on the phone.
  ['MainApplication.kt', 'setOkHttpClientFactory { createClientBuilder().build() }'],
  ['MainApplication.kt', 'resolve("http-cache").deleteRecursively()\n    loadReactNative(this)'],
  ['AppDelegate.swift', 'URLCache.shared.removeAllCachedResponses()'],
  ['AppDelegate.swift', 'URLCache.shared.diskCapacity = 0\n    let delegate = ReactNativeDelegate()'],
  ['assets/fonts/MarsolvIcons.ttf', ''],
  ['assets/fonts/SourceSansPro-Regular.ttf', ''],
  ['mipmap-xxhdpi/ic_launcher.webp', ''],
  ['MarsolvApp/Info.plist', 'NSLocationWhenInUseUsageDescription'],
  ['MarsolvApp/Info.plist', 'NSCameraUsageDescription'],
  ['MarsolvApp/Info.plist', 'NSMicrophoneUsageDescription'],
  ['MarsolvApp/Info.plist', 'NSPhotoLibraryUsageDescription'],
  ['MarsolvApp/Info.plist', 'MarsolvIcons.ttf'],
  ['MarsolvApp.entitlements', 'aps-environment'],
  ['MarsolvApp/Info.plist', 'remote-notification'],
  ['MarsolvApp/Info.plist', 'SceneDelegate'],
  ['SceneDelegate.swift', 'ExpoAppSceneDelegate'],
  ['App-Icon-1024x1024@1x.png', ''],
];

/** What the manuals of native libraries ask for, which nothing else would miss before a phone does. */
const ASKED_BY_LIBRARIES: Record<string, Expected[]> = {
  'onesignal-expo-plugin': [
    ['MarsolvApp.entitlements', '.onesignal</string>'],
    ['ios/Podfile', "pod 'OneSignalXCFramework'"],
    // The extension must ask for the same version of iOS as the app.
    ['ios/Podfile', "'16.4'"],
    ['project.pbxproj', 'IPHONEOS_DEPLOYMENT_TARGET = 16.4;'],
  ],
  'react-native-freshchat-sdk': [['android/build.gradle', 'jitpack.io']],
  'react-native-image-picker': [['gradle.properties', 'newArchEnabled=true']],
  'react-native-maps': [['AndroidManifest.xml', 'com.google.android.geo.API_KEY']],
  'react-native-permissions': ['Camera', 'LocationWhenInUse', 'Notifications'].map((permission) => [
    'ios/Podfile',
    `'${permission}',`,
  ]),
  'react-native-razorpay': [
    ['app/proguard-rules.pro', '-keepattributes *Annotation*'],
    ['app/proguard-rules.pro', '-dontwarn com.razorpay.**'],
    ['app/proguard-rules.pro', '-keep class com.razorpay.** {*;}'],
    ['app/proguard-rules.pro', '-optimizations !method/inlining/'],
    ['app/proguard-rules.pro', 'public void onPayment*(...);'],
    ['MarsolvApp/Info.plist', '<string>tez</string>'],
    ['MarsolvApp/Info.plist', '<string>phonepe</string>'],
    ['MarsolvApp/Info.plist', '<string>paytmmp</string>'],
  ],
  'react-native-screens': [['MainActivity.kt', 'super.onCreate(null)']],
};

/** The installer's build must have none of these: it would take the links from the main app, and needs the permissions. */
const BESIDE_INSTALLER: Expected[] = [
  ['AndroidManifest.xml', 'android:host="go.marsolv.example"'],
  ['AndroidManifest.xml', 'android:host="*.go.marsolv.example"'],
  ['MarsolvApp.entitlements', 'applinks:go.marsolv.example'],
  ['MarsolvApp.entitlements', 'applinks:*.go.marsolv.example'],
  ...[
    'BLUETOOTH',
    'BLUETOOTH_ADMIN',
    'BLUETOOTH_CONNECT',
    'BLUETOOTH_SCAN',
    'CHANGE_NETWORK_STATE',
    'CHANGE_WIFI_STATE',
  ].map((name): Expected => ['main/AndroidManifest.xml', `android.permission.${name}" tools:node="remove"`]),
];

const SOURCES = [
  'app.config.js',
  'appManifest.ts',
  'assets',
  'index.ts',
  'nativeChanges.ts',
  'node_modules',
  'src',
  'tsconfig.json',
];

/** Generates one build's projects in a folder of their own, so that those of a developer stay as they are. */
async function findFaults({ label, settings, expected = [] }: Build, project: string): Promise<string> {
  copyFileSync('package.json', join(project, 'package.json'));
  for (const source of SOURCES) symlinkSync(resolve(source), join(project, source));

  const { succeeded, output } = await runExpo(['prebuild', project, '--no-install'], settings);
  if (!succeeded) return `${label}: ${output}`;
  const files = ['android', 'ios'].flatMap((platform) => listFiles(join(project, platform)));
  const isThere = (ending: string, text: string) =>
    files.some((file) => file.endsWith(ending) && readFileSync(file, 'utf8').includes(text));
  const labelled: Expected[] = [
    ['values/strings.xml', `>${label}<`],
    ['MarsolvApp/Info.plist', `>${label}<`],
  ];
  const [further, forbidden] = settings.INSTALLER_VARIANT ? [[], BESIDE_INSTALLER] : [BESIDE_INSTALLER, []];
  const lacks = [
    ...labelled,
    ...EXPECTED,
    ...Object.values(ASKED_BY_LIBRARIES).flat(),
    ...further,
    ...expected,
  ]
    .filter(([ending, text]) => !isThere(ending, text))
    .map(([ending, text]) => `${label}: ${ending} is missing or lacks ${text}`);
  const excesses = forbidden
    .filter(([ending, text]) => isThere(ending, text))
    .map(([ending, text]) => `${label}: ${ending} must not hold ${text}`);
  return [...lacks, ...excesses].join('\n');
}

/** Gradle asks this tool what to compile; a module that it overlooks is missed only on the phone. */
async function findUnlinkedModules(): Promise<string> {
  const { output } = await runTool('expo-modules-autolinking', ['resolve', '--platform=android', '--json']);
  return readdirSync('modules')
    .filter((name) => !output.includes(`"packageName":"${name}"`))
    .map((name) => `modules/${name} isn't linked into the Android app.`)
    .join('\n');
}

/** Generates the native projects of every build. */
export async function checkNativeProjects(): Promise<Outcome> {
  const builds = BUILDS.map((build) => inOwnFolder((project) => findFaults(build, project)));
  return countReports(await Promise.all([...builds, findUnlinkedModules()]));
}
