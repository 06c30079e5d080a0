import type { UserRecord } from '@/core/records/user';
import { isRecord } from '@/core/shared/isRecord';

type Fields = Record<string, unknown>;

/** Without the back end's bookkeeping. */
export function getUserObject(user: UserRecord): UserRecord {
  const {
    __createdby,
    __lastcreatedtime,
    __lastupdatetime,
    __thirdParty,
    __updatedby,
    templates,
    ...record
  } = user;
  return record;
}

/** Records are merged at every depth; a list replaces the one before it, so that it can lose a member. */
export function mergeDeep(base: object, changes: object): Fields {
  const known: Fields = { ...base };
  const merged = Object.entries(changes).map(([key, value]) => {
    const before = known[key];
    if (value === undefined) return [key, before];
    return [key, isRecord(before) && isRecord(value) ? mergeDeep(before, value) : value];
  });
  return { ...known, ...Object.fromEntries(merged) };
}

/** Copies a record with each record of one of its lists changed. */
function mapList(record: Fields, key: string, change: (item: Fields) => Fields): Fields {
  const list = record[key];
  return Array.isArray(list)
    ? { ...record, [key]: list.map((item) => (isRecord(item) ? change(item) : item)) }
    : record;
}

const withoutSeries = ({ series: _, ...rest }: Fields) => rest;

const stripParameter = (parameter: Fields) =>
  mapList(withoutSeries(parameter), 'additionalPid', withoutSeries);

/** The web portal keeps drawn readings in the parameters that a trace template lists: they are large, and no part of it. */
export const stripTemplateSeries = (user: Partial<UserRecord>) =>
  mapList(user, 'multiTraceTemplates', (template) =>
    Object.keys(template).reduce((stripped, key) => mapList(stripped, key, stripParameter), template),
  );
