import { Platform } from 'react-native';

export const MONOSPACE_FONT: string = Platform.OS === 'ios' ? 'Menlo' : 'monospace';
