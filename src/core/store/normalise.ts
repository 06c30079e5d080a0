import { splitDuration } from '@/core/format/duration';
import { getShowableString, toTitleCase } from '@/core/format/text';
import { dropNulls } from '@/core/http/dropNulls';
import type { AccountRecord } from '@/core/records/account';
import type { DriverRecord } from '@/core/records/driver';
import { readSeverity } from '@/core/records/readSeverity';
import type { CodeVersion, ReceivedSpecification, VehicleSpec } from '@/core/records/specification';
import type { HealthSummary, ReceivedVehicle, VehicleRecord } from '@/core/records/vehicle';

const HEALTH_ALGORITHMS = ['bat', 'ect', 'aid', 'dpf', 'frp'];

const isText = (value: unknown) => typeof value === 'string';

export function getHealthSummary(algorithms: ReceivedVehicle['health_algos']): HealthSummary {
  const problems = HEALTH_ALGORITHMS.map((key) => algorithms?.[key]?.algos?.health_status ?? 0).filter(
    (status) => status > 0,
  );
  return { healthCount: problems.length, maxHealthStatus: Math.max(0, ...problems) };
}

/** Fields that may arrive a second time as JSON, under their name after "__"; that copy is the one that holds. */
const FIELDS_WITH_COPIES = [
  'last_state',
  'location',
  'drivers',
  'health_info',
  'health_algos',
  'dtcs_new',
  'dtcs',
  'idevice',
  'trip',
  'no_info_dtcs',
  'obd_odo',
  'status_object',
  'fuel',
  'fuel_info',
].map((field) => ({ field, copy: `__${field}` }));

/** A copy that can't be read leaves its field as it came: one bad vehicle must not cost the whole page. */
function parseCopies(vehicle: Record<string, unknown>): Record<string, unknown> {
  const parsed: Record<string, unknown> = {};
  for (const { field, copy } of FIELDS_WITH_COPIES) {
    const text = vehicle[copy];
    if (typeof text !== 'string') continue;
    try {
      parsed[field] = JSON.parse(text);
    } catch {}
  }
  return parsed;
}

type Diagnosis = Pick<VehicleRecord, 'dtcs_new' | 'health_info' | 'health_algos'>;
type ReceivedDiagnosis = Pick<ReceivedVehicle, keyof Diagnosis>;

/** Of a vehicle's diagnosis, the fields that came in another shape than screens read. */
export function tidyDiagnosis({ dtcs_new, health_info, health_algos }: ReceivedDiagnosis): Diagnosis {
  const tidied: Diagnosis = {};
  if (dtcs_new !== undefined) tidied.dtcs_new = dropNulls(dtcs_new) ?? [];
  if (isText(health_info?.score)) tidied.health_info = { score: readSeverity(health_info.score) };
  for (const key of HEALTH_ALGORITHMS) {
    const result = health_algos?.[key];
    if (!isText(result?.algos?.health_status)) continue;
    const algos = { ...result?.algos, health_status: readSeverity(result?.algos?.health_status) };
    tidied.health_algos = { ...health_algos, ...tidied.health_algos, [key]: { ...result, algos } };
  }
  return tidied;
}

/** Completes a vehicle on its way into the store. Pages hold thousands, so their many fields are copied only once. */
export function reverseVehicleObject({ drivers: listed, ...received }: ReceivedVehicle): VehicleRecord {
  const now = Date.now();
  const { drivers = listed, ...copies } = parseCopies(received);
  const completed = Object.assign(received, copies, {
    healthSummary: getHealthSummary(received.health_algos),
    timeSince: splitDuration(now - (received.status_object?.last_update ?? now)),
    polyline: [],
  });
  const vehicle: VehicleRecord = Object.assign(completed, tidyDiagnosis(completed));
  if ('idevice' in copies) vehicle.deviceId = vehicle.idevice?.id;
  if (Array.isArray(drivers)) vehicle.drivers = drivers.filter((driver) => typeof driver === 'string');
  return vehicle;
}

const CODE_VERSION_FIELDS: Readonly<Record<string, 'L1' | 'L2' | 'm66'>> = {
  L1: 'L1',
  L2: 'L2',
  M66: 'm66',
  m66: 'm66',
};

function prepareSpecification(received: ReceivedSpecification): VehicleSpec {
  const versions: { [Field in 'L1' | 'L2' | 'm66']?: CodeVersion } = {};
  for (const version of dropNulls(received.code_versions) ?? []) {
    const field = CODE_VERSION_FIELDS[version.name ?? ''];
    if (field) versions[field] = version;
  }
  return {
    ...received,
    ...versions,
    display_manufacturer: getShowableString(received.manufacturer),
    display_model: toTitleCase(received.model?.toString()),
  };
}

interface Identified {
  id: string;
}

/** The ids in their order and the records by id; of two records with one id the later is laid over the earlier. */
function indexById<Item extends Identified>(records: readonly Item[] = []) {
  const byId: Record<string, Item> = {};
  for (const record of records) {
    const earlier = byId[record.id];
    byId[record.id] = earlier ? { ...earlier, ...record } : record;
  }
  return { ids: records.map(({ id }) => id), byId: records.length > 0 ? byId : undefined };
}

/*
 * Each takes a page as a request gives it: under `result` it has ids in place of its records, everything else stays;
 * the records go under `entities`.
 */

export function normalizeVehicles<Page>({ list, ...page }: Page & { list?: ReceivedVehicle[] }) {
  const { ids, byId } = indexById(list?.map(reverseVehicleObject));
  return { result: { ...page, list: ids }, entities: { vehicles: byId } };
}

export function normalizeSpecs<Page>({ specs, ...page }: Page & { specs?: ReceivedSpecification[] }) {
  const { ids, byId } = indexById(specs?.map(prepareSpecification));
  return { result: { ...page, specs: ids }, entities: { specs: byId } };
}

export function normalizeAccounts<Page>({ accounts, ...page }: Page & { accounts?: AccountRecord[] }) {
  const { ids, byId } = indexById(accounts);
  return { result: { ...page, accounts: ids }, entities: { accounts: byId } };
}

export function normalizeDrivers<Page>({ drivers, ...page }: Page & { drivers?: DriverRecord[] }) {
  const { ids, byId } = indexById(drivers);
  return { result: { ...page, drivers: ids }, entities: { drivers: byId } };
}

export function normalizeIdevice<Device extends Identified, Page>({
  idevices,
  ...page
}: Page & { idevices?: Device[] }) {
  const { ids, byId } = indexById(idevices);
  return { result: { ...page, idevices: ids }, entities: { idevices: byId } };
}

export function normalizeGroups<Group extends Identified, Page>({
  groups,
  ...page
}: Page & { groups?: Group[] }) {
  const { ids, byId } = indexById(groups);
  return { result: { ...page, groups: ids }, entities: { groups: byId } };
}
