import type { Action } from '@reduxjs/toolkit';
import { NoAnswerError } from '@/core/http/envelope';

export interface FlatActionCreator<Made extends Action, Args extends unknown[]> {
  (...args: Args): Made;
  type: Made['type'];
  match: (action: Action) => action is Made;
}

/** A creator of actions whose fields stand beside `type` and not under `payload`. Workers know them by `match`. */
export function flatAction<Type extends string>(type: Type): FlatActionCreator<{ type: Type }, []>;
export function flatAction<Type extends string, Args extends unknown[], Fields extends object>(
  type: Type,
  fieldsOf: (...args: Args) => Fields,
): FlatActionCreator<Fields & { type: Type }, Args>;
export function flatAction(type: string, fieldsOf?: (...args: unknown[]) => object) {
  return Object.assign((...args: unknown[]) => ({ ...fieldsOf?.(...args), type }), {
    type,
    match: (action: Action): action is Action => action.type === type,
  });
}

/**
 * The creator of the action that tells of a request's failure. Some requests reject with nothing, which would be stored
 * as "no error".
 */
export const failureAction = <Type extends string>(type: Type) =>
  flatAction(type, (failure?: unknown) => ({ error: failure ?? new NoAnswerError() }));
