/** For rows without an id: `dropGoneRecords` takes those for readings, among which a null is a gap that counts. */
export const dropNulls = <Row>(rows: readonly Row[] | null | undefined) =>
  rows?.filter((row): row is NonNullable<Row> => row != null);
