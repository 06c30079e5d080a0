/*
 * Selects one field of a widget's record, undefined while there is no such record.
 */
import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import type { WidgetState } from '../types';

export const useWidgetKey = <Key extends keyof WidgetState>(widgetId: string, key: Key) =>
  useSelector((state: AppState) => state.widgets?.[widgetId]?.[key]);
