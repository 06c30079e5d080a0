/*
 * Keeps the fetch status and the document of each map under its identifier. A request marks the
 * entry as fetching, and a success or a failure settles it. Each handler returns just the entry
 * that it changes, and the others stay as they were.
 */
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { flatAction } from '@/core/store/flatAction';

/** Shapes of a map that share their borders. */
export interface Topology {
  type: 'Topology';
  objects: Record<string, unknown>;
  arcs: number[][][];
}

/** By identifier. A file that couldn't be read counts as fetched, with null for its data. */
export type TopoJsonState = Record<
  string,
  { fetching: boolean; fetched: boolean; data?: Topology | null; error?: unknown }
>;

export const getTopoJsonFromS3 = flatAction('topoJson/GET_TOPOJSON_DATA', (identifier: string) => ({
  identifier,
}));

export const getTopoJsonFromS3Success = flatAction(
  'topoJson/GET_TOPOJSON_DATA_SUCCESS',
  (identifier: string, result: (Topology | null)[]) => ({ identifier, result }),
);

export const getTopoJsonFromS3Failure = flatAction(
  'topoJson/GET_TOPOJSON_DATA_FAILURE',
  (identifier: string, error: unknown) => ({ identifier, error }),
);

const on = casesOf<TopoJsonState>();
/**
 * Shared by both outcomes, so `fetched` means settled and not succeeded.
 */
const DONE = { fetching: false, fetched: true };

/**
 * Spreading the old entry keeps its `data` available during a repeated request and after a failed
 * one.
 */
export const topoJsonReducer = caseReducer<TopoJsonState>({}, [
  on(getTopoJsonFromS3, (files, { identifier }) => ({
    [identifier]: { ...files[identifier], fetching: true, fetched: false },
  })),
  on(getTopoJsonFromS3Success, (files, { identifier, result }) => ({
    [identifier]: { ...files[identifier], ...DONE, data: result[0] },
  })),
  on(getTopoJsonFromS3Failure, (files, { identifier, error }) => ({
    [identifier]: { ...files[identifier], ...DONE, error },
  })),
]);
