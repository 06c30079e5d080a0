import type { ExpoConfig } from 'expo/config';
import {
  withAndroidTexts,
  withCheckoutKept,
  withClearTextForCamera,
  withDialerQuery,
  withoutOldPushLibrary,
  withoutRequestCache,
  withUploadKey,
} from './nativeChanges';
import { APP_NAME, getAppId } from './src/core/env/identity';
import { readSettings, type Settings } from './src/core/env/settings';

const BRAND_COLOR = '#293846';
const BLUETOOTH_USE = 'Wakes the camera that you install.';

/** The name under the icon, by `INSTALLER_VARIANT` or `THIRD_PARTY`. */
const LABELS: Record<string, string | undefined> = {
  ortex: 'Ortex',
  zelt: 'Zelt',
  brismar: 'Brismar Installer',
};

const getLabel = ({ INSTALLER_VARIANT, THIRD_PARTY }: Settings) =>
  LABELS[INSTALLER_VARIANT || THIRD_PARTY] ?? 'Marsolv';

/** The installer reaches a camera by Bluetooth and joins its Wi-Fi. */
const INSTALLER_PLUGINS: NonNullable<ExpoConfig['plugins']> = [
  ['react-native-ble-manager', { neverForLocation: true, bluetoothAlwaysPermission: BLUETOOTH_USE }],
  'react-native-wifi-reborn',
];

/** What these bring along is declared in every build that holds them, used or not. */
const INSTALLER_PERMISSIONS = [
  'android.permission.BLUETOOTH',
  'android.permission.BLUETOOTH_ADMIN',
  'android.permission.BLUETOOTH_CONNECT',
  'android.permission.BLUETOOTH_SCAN',
  'android.permission.CHANGE_NETWORK_STATE',
  'android.permission.CHANGE_WIFI_STATE',
];

/** Anyone can read what is in an app, so the password of all cameras goes into the installer's alone. */
const getAppSettings = (settings: Settings): Settings =>
  settings.INSTALLER_VARIANT ? settings : { ...settings, CAMERA_HOTSPOT_PASSWORD: '' };

/** The installer leaves the links to the main app beside it. */
function getLinkHosts({ INSTALLER_VARIANT, WEB_APP_DOMAIN, SHORT_LINK_DOMAIN }: Settings): string[] {
  const domains = INSTALLER_VARIANT ? [] : [WEB_APP_DOMAIN, SHORT_LINK_DOMAIN];
  return domains.filter(Boolean).flatMap((domain) => [domain, `*.${domain}`]);
}

const toLinkFilter = (hosts: string[]) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: hosts.flatMap((host) => [
    { scheme: 'https', host },
    { scheme: 'http', host },
  ]),
});

/** What an update brings is run as it comes, so only signed ones from a sealed connection are taken. */
function getUpdates({ UPDATE_URL, UPDATE_CERTIFICATE }: Settings): ExpoConfig['updates'] {
  if (!UPDATE_URL) return { enabled: false };
  if (!UPDATE_URL.startsWith('https://') || !UPDATE_CERTIFICATE) {
    throw new Error('Over-the-air updates need an https UPDATE_URL and an UPDATE_CERTIFICATE.');
  }
  return {
    url: UPDATE_URL,
    requestHeaders: { 'expo-channel-name': 'production' },
    codeSigningCertificate: UPDATE_CERTIFICATE,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  };
}

export function getAppManifest(): ExpoConfig {
  const settings = readSettings(process.env);
  // A fitter has the installer beside the main app.
  const appId = getAppId(settings) + (settings.INSTALLER_VARIANT ? '.installer' : '');
  const label = getLabel(settings);
  const linkHosts = getLinkHosts(settings);
  const hasLinks = linkHosts.length > 0;

  const manifest: ExpoConfig = {
    name: APP_NAME,
    owner: 'marsolv',
    slug: 'ortex-android',
    version: settings.VERSION_NAME,
    // Names the native code: an update reaches only the builds that it was made for.
    runtimeVersion: '6.8.0',
    updates: getUpdates(settings),
    // A camera is aimed with the phone held upright.
    orientation: settings.INSTALLER_VARIANT ? 'portrait' : 'default',
    icon: './assets/app-icon.png',
    // Without granular chunks, all that two lazy screens share would load before a browser's first screen.
    experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
    extra: { settings: getAppSettings(settings), eas: { projectId: settings.UPDATE_PROJECT_ID } },

    android: {
      package: appId,
      versionCode: Number(settings.VERSION_CODE),
      adaptiveIcon: { foregroundImage: './assets/app-icon-foreground.png', backgroundColor: BRAND_COLOR },
      permissions: [
        'android.permission.CAMERA',
        'android.permission.POST_NOTIFICATIONS',
        'android.permission.ACCESS_COARSE_LOCATION',
        'android.permission.ACCESS_FINE_LOCATION',
      ],
      blockedPermissions: [
        // Of the project template, for its menu in development builds.
        'android.permission.SYSTEM_ALERT_WINDOW',
        ...(settings.INSTALLER_VARIANT ? [] : INSTALLER_PERMISSIONS),
      ],
      intentFilters: hasLinks ? [toLinkFilter(linkHosts)] : undefined,
    },
    ios: {
      bundleIdentifier: appId,
      buildNumber: settings.VERSION_CODE,
      supportsTablet: true,
      associatedDomains: hasLinks ? linkHosts.map((host) => `applinks:${host}`) : undefined,
      infoPlist: {
        CFBundleDisplayName: label,
        // The dialler, and the UPI apps in which the checkout offers to pay.
        LSApplicationQueriesSchemes: ['tel', 'tez', 'phonepe', 'paytmmp'],
        NSLocationWhenInUseUsageDescription: 'Shows where you are among your vehicles.',
        // Without these texts iOS ends the app as soon as the support chat asks for a photo.
        NSCameraUsageDescription:
          "Takes drivers' pictures, photos of installations and photos for the support chat, and scans codes.",
        NSPhotoLibraryAddUsageDescription: 'Saves pictures that you share.',
        NSPhotoLibraryUsageDescription: 'Sends your photos in the support chat.',
        // The store asks for this text in every build that holds the library, used or not.
        NSBluetoothAlwaysUsageDescription: BLUETOOTH_USE,
        ...(settings.INSTALLER_VARIANT && {
          NSLocalNetworkUsageDescription: 'Shows the picture of the camera that you install.',
          NSAppTransportSecurity: { NSAllowsArbitraryLoads: false, NSAllowsLocalNetworking: true },
        }),
        // Saved files appear in the Files app.
        UIFileSharingEnabled: true,
        LSSupportsOpeningDocumentsInPlace: true,
      },
    },
    web: { name: label, bundler: 'metro', output: 'single', favicon: './assets/app-icon.png' },

    plugins: [
      // First, as its makers ask. Later versions of it can't be loaded with this Expo.
      ['onesignal-expo-plugin', { mode: 'production', iPhoneDeploymentTarget: '16.4' }],
      ['expo-video', { supportsBackgroundPlayback: true, supportsPictureInPicture: true }],
      [
        'expo-font',
        {
          fonts: ['Regular', 'Light', 'SemiBold', 'Bold']
            .map((weight) => `./assets/fonts/SourceSansPro-${weight}.ttf`)
            .concat('./assets/fonts/MarsolvIcons.ttf'),
        },
      ],
      [
        'expo-splash-screen',
        { image: './assets/app-icon-foreground.png', imageWidth: 200, backgroundColor: BRAND_COLOR },
      ],
      [
        'expo-audio',
        {
          microphonePermission: 'Records voice messages for the support chat.',
          recordAudioAndroid: false,
          enableBackgroundPlayback: false,
        },
      ],
      ['expo-secure-store', { faceIDPermission: false }],
      ['react-native-permissions', { iosPermissions: ['Camera', 'LocationWhenInUse', 'Notifications'] }],
      ...(settings.INSTALLER_VARIANT ? INSTALLER_PLUGINS : []),
      'expo-localization',
      [
        'react-native-maps',
        {
          // Android ends an app whose map has no key at all; with a wrong one the map only stays empty.
          androidGoogleMapsApiKey: settings.ANDROID_MAPS_KEY || 'none',
          iosGoogleMapsApiKey: settings.IOS_MAPS_KEY || undefined,
        },
      ],
      // Has release builds upload their source maps, without which crash reports name no source lines.
      ...(settings.SENTRY_DSN ? ['@sentry/react-native/expo'] : []),
    ],
  };
  const ofVariant = settings.INSTALLER_VARIANT ? withClearTextForCamera(manifest) : manifest;
  return withAndroidTexts(
    withCheckoutKept(withUploadKey(withoutRequestCache(withoutOldPushLibrary(withDialerQuery(ofVariant))))),
    {
      // The manifest's name is that of the root component, the same in all builds; the label isn't.
      app_name: label,
      // Through this the support chat gets the photos that it has the camera take.
      freshchat_file_provider_authority: `${appId}.provider`,
    },
  );
}
