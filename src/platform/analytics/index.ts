/*
 * Makes a Mixpanel client, or nothing for an empty token; the client is returned without waiting
 * for its init.
 */
import { Mixpanel } from 'mixpanel-react-native';
import type { CreateAnalytics } from './types';

export const createAnalytics: CreateAnalytics = (token) => {
  if (!token) return undefined;
  const client = new Mixpanel(token, false);
  void client.init();
  return client;
};
