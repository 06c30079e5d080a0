// What the generated native projects need beyond the manifest and the libraries' own plugins.
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withMainApplication,
  withProjectBuildGradle,
  withStringsXml,
} from 'expo/config-plugins';
import { CAMERA_HOST } from './src/features/onboarding/installer/cameraLink/constants';

export const withAndroidTexts: ConfigPlugin<Record<string, string>> = (config, texts) =>
  withStringsXml(config, (strings) => {
    const items = Object.entries(texts).map(([name, value]) =>
      AndroidConfig.Resources.buildResourceItem({ name, value }),
    );
    strings.modResults = AndroidConfig.Strings.setStringItem(items, strings.modResults);
    return strings;
  });

/** Android denies that it can dial unless the app says beforehand that it will ask. */
export const withDialerQuery: ConfigPlugin = (config) =>
  withAndroidManifest(config, (android) => {
    const dialer = {
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': 'tel' } }],
    };
    android.modResults.manifest.queries.push({ intent: [dialer] });
    return android;
  });

/** The support chat names a library of 2017 that it doesn't use. */
export const withoutOldPushLibrary: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (gradle) => {
    gradle.modResults.contents += `
allprojects {
  configurations.configureEach { exclude group: 'com.google.android.gms', module: 'play-services-gcm' }
}
`;
    return gradle;
  });

function insertBefore(line: string, added: string, source: string): string {
  if (source.includes(added)) return source;
  if (!source.includes(line)) throw new Error(`The project template has no line "${line.trim()}" any more.`);
  return source.replace(line, () => added + line);
}

/** Expo's `fetch` needs the cookie jar that React Native's own builder puts in. */
const NO_CACHE_ON_ANDROID = `    with(com.facebook.react.modules.network.OkHttpClientProvider) {
      setOkHttpClientFactory { createClientBuilder().build() }
    }
    cacheDir.resolve("http-cache").deleteRecursively()
`;

const NO_CACHE_ON_IPHONES = `    URLCache.shared.removeAllCachedResponses()
    URLCache.shared.diskCapacity = 0
`;

/**
 * React Native's request client would keep every answer on the phone, past any logout and with its address, which
 * carries the login token. Pictures have a cache of their own.
 */
export const withoutRequestCache: ConfigPlugin = (config) =>
  withAppDelegate(
    withMainApplication(config, (application) => {
      const { modResults } = application;
      modResults.contents = insertBefore(
        '    loadReactNative(this)\n',
        NO_CACHE_ON_ANDROID,
        modResults.contents,
      );
      return application;
    }),
    (delegate) => {
      const { modResults } = delegate;
      modResults.contents = insertBefore(
        '    let delegate = ReactNativeDelegate()\n',
        NO_CACHE_ON_IPHONES,
        modResults.contents,
      );
      return delegate;
    },
  );

/** The template signs releases with the public debug key, which stores refuse. Ours stays out of the project. */
export const withUploadKey: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (gradle) => {
    if (gradle.modResults.contents.includes('MARSOLV_KEYSTORE')) return gradle;
    gradle.modResults.contents += `
if (project.hasProperty('MARSOLV_KEYSTORE')) {
  def upload = android.signingConfigs.create('upload')
  upload.storeFile = file(project.property('MARSOLV_KEYSTORE'))
  upload.storePassword = project.property('MARSOLV_KEYSTORE_PASSWORD')
  upload.keyAlias = 'upload'
  upload.keyPassword = upload.storePassword
  android.buildTypes.release.signingConfig = upload
}
`;
    return gradle;
  });

/** As the checkout's maker asks. */
const CHECKOUT_KEEP_RULES = `
# react-native-razorpay
-keepattributes *Annotation*
-dontwarn com.razorpay.**
-keep class com.razorpay.** {*;}
-optimizations !method/inlining/
-keepclasseswithmembers class * {
  public void onPayment*(...);
}
`;

/** Release builds are shrunk. The other libraries say by themselves what must stay. */
export const withCheckoutKept: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    async (project) => {
      const file = join(project.modRequest.platformProjectRoot, 'app/proguard-rules.pro');
      const rules = await readFile(file, 'utf8');
      if (!rules.includes(CHECKOUT_KEEP_RULES)) await writeFile(file, rules + CHECKOUT_KEEP_RULES);
      return project;
    },
  ]);

const ANY_HOST = '<base-config cleartextTrafficPermitted="true" />';

/** By source set. The rules override `usesCleartextTraffic`, by which debug builds reach the bundler. */
const CLEAR_TEXT_RULES = {
  main: `<domain-config cleartextTrafficPermitted="true"><domain includeSubdomains="false">${CAMERA_HOST}</domain></domain-config>`,
  debug: ANY_HOST,
  debugOptimized: ANY_HOST,
};

/** A camera speaks plain HTTP and WebSocket, which Android allows only for the hosts that the app names. */
export const withClearTextForCamera: ConfigPlugin = (config) =>
  withDangerousMod(
    withAndroidManifest(config, (android) => {
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
      application.$['android:networkSecurityConfig'] = '@xml/network_security_config';
      return android;
    }),
    [
      'android',
      async (project) => {
        for (const [sourceSet, rule] of Object.entries(CLEAR_TEXT_RULES)) {
          const folder = join(project.modRequest.platformProjectRoot, 'app/src', sourceSet, 'res/xml');
          await mkdir(folder, { recursive: true });
          await writeFile(
            join(folder, 'network_security_config.xml'),
            `<?xml version="1.0" encoding="utf-8"?>\n<network-security-config>${rule}</network-security-config>\n`,
          );
        }
        return project;
      },
    ],
  );
