/*
 * Checks that the header keys, titles and labels built for each known alert type have an entry in
 * the tested languages' tables.
 */
import { AlertInfo, AlertTypes } from '@/core/constants/alerts';
import { loadTable } from '@/i18n/languages';
import { describeRow } from './describeRow';
import { getHeaderTitleKey } from './getHeaderTitleKey';

const TYPES = new Set([...Object.values(AlertTypes), ...Object.keys(AlertInfo)]);

/** These keys are put together from an alert's type, so the check of written-out keys doesn't see them. */
test.each(['fr_ca', 'es', 'tr'])('every alert has its titles and labels in "%s"', async (code) => {
  // Each type is tried without a motion and with both, since a motion changes the header and a
  // geofence's title.
  const keys = [...TYPES].flatMap((type) =>
    [undefined, 'entry', 'exit'].flatMap((motion) => {
      const { title, facts } = describeRow({ type, motion }, false);
      return [getHeaderTitleKey(type, motion), title.toLowerCase(), ...facts.map(({ label }) => label)];
    }),
  );
  const translation = (await loadTable(code))?.translation ?? {};
  // Keys without a letter, such as '--', need no translation.
  const missing = keys.filter((key) => /\p{L}/u.test(key) && !Object.hasOwn(translation, key));
  expect([...new Set(missing)]).toEqual([]);
});
