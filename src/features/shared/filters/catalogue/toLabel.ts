/** A name of digits alone may come as a number, and a missing one as null. */
export const toLabel = (name: string | number | null | undefined) => String(name ?? '');
