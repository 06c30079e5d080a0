import { loadTable } from '@/i18n/languages';
import { getStatusLabel } from './statuses';

const STATUSES = ['active', 'overdue', 'due', 'inactive', 'suspended', 'orphan', 'ready'];
const PERIODS = ['monthly', 'quaterly', 'quarterly', 'half_yearly', 'yearly', 'two_yearly', 'three_yearly'];

/** The back end names these, so the check of written-out keys doesn't see them. */
test.each(['fr_ca', 'es', 'tr'])('every status and billing period has its word in "%s"', async (code) => {
  const labels = STATUSES.map(getStatusLabel);
  const keys = [...labels, ...labels.map((label) => label.toLowerCase()), ...PERIODS];
  const translation = (await loadTable(code))?.translation ?? {};
  expect(keys.filter((key) => !Object.hasOwn(translation, key))).toEqual([]);
});
