import { DevSettings } from 'react-native';
import type { AddDevMenuItem } from './types';

export const addDevMenuItem: AddDevMenuItem = (title, onPress) => DevSettings.addMenuItem(title, onPress);
