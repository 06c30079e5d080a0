import { fetch } from 'expo/fetch';
import { Linking, Platform } from 'react-native';
import RNRestart from 'react-native-restart';
import { whenNoPhoneDialogIsOpen } from '@/platform/phoneDialogs';
import { replacePlaceLink } from './replacePlaceLink';
import type { Urls } from './types';

export const openUrl: Urls['openUrl'] = async (url) => {
  await Linking.openURL(Platform.OS === 'ios' ? replacePlaceLink(url, 'iphone') : url);
};

export const canOpenUrl: Urls['canOpenUrl'] = (url) => Linking.canOpenURL(url);

/** After a restart Android forgets the link by itself, iOS hands the old one over again. */
export const getLaunchUrl: Urls['getLaunchUrl'] = async () =>
  Platform.OS === 'ios' && (await RNRestart.getReason()) ? null : ((await Linking.getInitialURL()) ?? null);

export const onUrl: Urls['onUrl'] = (listener) => {
  const subscription = Linking.addEventListener('url', ({ url }) =>
    whenNoPhoneDialogIsOpen(() => listener(url)),
  );
  return () => subscription.remove();
};

/** React Native's own `fetch` follows every redirect. Release builds may not speak plain HTTP. */
export const getOneHop: Urls['getOneHop'] = async (url) => {
  const address = url.replace(/^http:/i, 'https:');
  const { status, headers, url: answeredBy } = await fetch(address, { redirect: 'manual' });
  return { status, url: answeredBy || address, location: headers.get('location') };
};

export const getCataloguePage: Urls['getCataloguePage'] = () => null;

export const getWebOrigin: Urls['getWebOrigin'] = () => null;
