import { Platform } from 'react-native';
import { buildSettings } from '@/platform/buildSettings';

/** An iPhone build without a key for the usual provider shows the phone's own map, which can do less. */
export const isPhonesOwnMap = Platform.OS === 'ios' && !buildSettings.IOS_MAPS_KEY;
