import { onDelivery, recordCall } from '@/platform/browser/platformDouble';
import { replacePlaceLink } from './replacePlaceLink';
import type { Urls } from './types';

const PAGES = new Set(['http:', 'https:']);
const OTHER_APPS = new Set(['tel:', 'mailto:', 'sms:']);

export const openUrl: Urls['openUrl'] = async (asked) => {
  const url = replacePlaceLink(asked, 'browser');
  const { protocol } = new URL(url);
  if (PAGES.has(protocol)) window.open(url, '_blank', 'noopener');
  else if (OTHER_APPS.has(protocol)) location.assign(url);
  else throw new Error(`A browser can't open "${protocol}" addresses.`);
  recordCall('urls', 'openUrl', asked);
};

export const canOpenUrl: Urls['canOpenUrl'] = async (url) => {
  const { protocol } = new URL(replacePlaceLink(url, 'browser'));
  return PAGES.has(protocol) || OTHER_APPS.has(protocol);
};

/** The page's own address is no link to the app; a link comes as its parameter: "/?link=https%3A%2F%2F…". */
export const getLaunchUrl: Urls['getLaunchUrl'] = async () =>
  new URLSearchParams(location.search).get('link');

export const onUrl: Urls['onUrl'] = (listener) => onDelivery('url', listener);

export const getOneHop: Urls['getOneHop'] = async (url) => {
  const { status, url: answeredBy } = await fetch(url);
  return { status, url: answeredBy, location: null };
};

export const getCataloguePage: Urls['getCataloguePage'] = () =>
  new URLSearchParams(location.search).get('catalogue');

export const getWebOrigin: Urls['getWebOrigin'] = () => location.origin;
