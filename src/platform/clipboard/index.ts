/*
 * Hands the text to expo-clipboard, whose rejection reaches the caller.
 */
import { setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './types';

export const copyText: Clipboard['copyText'] = async (text) => {
  await setStringAsync(text);
};
