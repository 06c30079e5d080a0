import * as drawings from 'country-flag-icons/string/3x2';

/** Of all countries and the European Union, by their two letters. */
export const flags = Object.fromEntries(
  Object.entries(drawings)
    // Our TypeScript loader adds the whole module under this name.
    .filter(([country]) => country !== 'default')
    .map(([country, drawing]) => [
      `flags/w160/${country.toLowerCase()}.png`,
      drawing.replace('<svg', '<svg width="80" height="54"'),
    ]),
);
