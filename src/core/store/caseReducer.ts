import type { Action, Reducer } from '@reduxjs/toolkit';

interface Creator<Matched extends Action> {
  type: string;
  match: (action: Action) => action is Matched;
}

export type Case<State> = readonly [type: string, reduce: (state: State, action: Action) => State];

/** Gives `on(creator, change)`, which makes the case of one action: `change` names the fields that it replaces. */
export const casesOf =
  <State extends object>() =>
  <Matched extends Action>(
    creator: Creator<Matched>,
    change: (state: State, action: Matched) => Partial<State> | undefined,
  ): Case<State> => [
    creator.type,
    (state, action) => {
      const changes = creator.match(action) ? change(state, action) : undefined;
      return changes && changes !== state ? { ...state, ...changes } : state;
    },
  ];

/** A reducer that copies only what its cases copy. The toolkit's own would wrap and freeze all that they touch. */
export function caseReducer<State>(initialState: State, cases: readonly Case<State>[]): Reducer<State> {
  const byType = new Map(cases);
  return (state = initialState, action) => byType.get(action.type)?.(state, action) ?? state;
}
