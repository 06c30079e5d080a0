/** Whether one of the texts holds what is searched for, in any case; "*" asks for everything. */
export const matchesSearch = (search: string, ...texts: (string | undefined)[]): boolean =>
  search === '*' || texts.some((text) => text?.toLowerCase().includes(search.toLowerCase()));
