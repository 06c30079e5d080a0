import type { Action } from '@reduxjs/toolkit';
import { isRecord } from '@/core/shared/isRecord';
import { casesOf } from '@/core/store/caseReducer';
import type { FlatActionCreator } from '@/core/store/flatAction';
import type { FormFields } from '../types';
import type { ServiceRemindersState as State } from './initialState';

export const on = casesOf<State>();

/** As `on`, for the cases that change one record of the state. */
export const within =
  <Key extends 'servicePrograms' | 'serviceTasks' | 'reminderExport'>(key: Key) =>
  <Matched extends Action>(
    creator: Pick<FlatActionCreator<Matched, never>, 'type' | 'match'>,
    change: (held: State[Key], action: Matched) => Partial<State[Key]>,
  ) =>
    on(creator, (state, action) => ({ [key]: { ...state[key], ...change(state[key], action) } }));

export const carryingField = (key: string, value: unknown, section?: string) => ({ key, value, section });

/** Without a section the field is the form's own. */
export function withField(form: FormFields, { key, value, section }: ReturnType<typeof carryingField>) {
  if (!section) return { ...form, [key]: value };
  const fields = form[section];
  return { ...form, [section]: { ...(isRecord(fields) && fields), [key]: value } };
}
