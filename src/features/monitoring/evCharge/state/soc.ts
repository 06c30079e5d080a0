import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { flatAction } from '@/core/store/flatAction';
import { portalCases } from '../portal/export';

export type XAxisType = 'odo' | 'time';

export interface SocState {
  xAxisType: XAxisType;
  /** The column of the chart's query that goes with that axis. */
  group_by: readonly string[];
  /** An export is running. */
  isLoading: boolean;
  /** While no period is picked, each load asks for the seven days up to now. */
  timeRange?: { start: Date; end: Date; isPicked?: true };
  /** With the sessions that were ignored. */
  ignore?: boolean;
  verified?: boolean;
  /** Flipping it loads the tab again; whether it is true or false means nothing. */
  reload?: boolean;
}

type Entry = { [Key in keyof SocState]-?: [key: Key, value: SocState[Key]] }[keyof SocState];

export const setSocKeyValue = flatAction('soc/SET_SOC_KEY_VALUE', (...[key, value]: Entry) => ({
  key,
  value,
}));
const on = casesOf<SocState>();

export const socReducer = caseReducer<SocState>({ xAxisType: 'odo', group_by: ['x'], isLoading: false }, [
  on(setSocKeyValue, (_, { key, value }) => ({ [key]: value })),
  ...portalCases,
]);
