import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { getAtPath, type KnownPath, type PathValue } from '@/core/store/path';
import type { WidgetState } from '../types';
import { useWidgetId } from './widgetContexts';

/** The value at a dotted path in the record of the given widget, or of the one around the caller. */
export function useWidgetState<Path extends string>(selection: {
  widgetId?: string;
  key: KnownPath<WidgetState, Path>;
}): PathValue<WidgetState, Path> | undefined;
export function useWidgetState({ widgetId, key }: { widgetId?: string; key: string }): unknown {
  const enclosingId = useWidgetId();
  return useSelector((state: AppState) => getAtPath(state.widgets?.[widgetId ?? enclosingId ?? ''], key));
}
