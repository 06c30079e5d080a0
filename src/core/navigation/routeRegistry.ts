import type { RouteRow, RowIn } from './routeRows';

let rows: readonly RouteRow[] = [];

/** The app hands over the rows of all features before its first screen. */
export function registerRoutes(all: readonly RouteRow[]): void {
  rows = all;
}

/** Screens inside a feature's own navigator need have no row. */
export const findRoute = (name: string | undefined) => rows.find((row) => row.name === name);

export const getRoutesIn = <Where extends RouteRow['place']>(place: Where) =>
  rows.filter((row): row is RowIn<Where> => row.place === place);
