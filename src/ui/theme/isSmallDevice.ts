import { Dimensions } from 'react-native';

/** Decided once, by the window's width when the app starts. */
export const isSmallDevice = Dimensions.get('window').width < 350;
