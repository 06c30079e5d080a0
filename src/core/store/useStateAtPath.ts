import { useSelector } from 'react-redux';
import type { AppState } from './appState';
import { getAtPath, type KnownPath, type PathValue } from './path';

/** The store's value at a dotted path; the component redraws when that value changes identity. */
export function useStateAtPath<Path extends string>(
  path: KnownPath<AppState, Path>,
): PathValue<AppState, Path> {
  return useSelector((state: AppState) => getAtPath(state, path) as PathValue<AppState, Path>);
}
