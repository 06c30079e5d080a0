/**
 * For rows without an id: `dropGoneRecords` takes those for readings, among which a null is a gap that counts. An empty
 * list may come in another shape, as `{}` or an empty text.
 */
export const dropNulls = <Row>(rows: readonly Row[] | null | undefined) =>
  Array.isArray(rows) ? rows.filter((row): row is NonNullable<Row> => row != null) : undefined;
