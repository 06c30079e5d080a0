import type { z } from 'zod';
import { type SheetColumns, tableSheet } from '../files/tableSheet';
import { type Endpoint, get, type SignedInCall, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';

/** A list under `result`, and the same rows as a spreadsheet under "/export". */
export const rowsAndExport = <Query, Row>(
  path: string,
  query: z.ZodType<Query, z.ZodTypeDef, unknown>,
  rowsOf: (call: SignedInCall<Query, undefined>) => Row[],
  columns: SheetColumns<Row>,
): Endpoint[] => [
  get(
    path,
    query,
    signedIn((call) => ok({ result: rowsOf(call) })),
  ),
  get(
    `${path}/export`,
    query,
    signedIn((call) => tableSheet('Report', columns, rowsOf(call))),
  ),
];
