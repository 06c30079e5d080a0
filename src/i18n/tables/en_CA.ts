/*
 * An empty table: each key falls through to the fallback's text or to itself.
 */
import type { TranslationTable } from '../types';

const table: TranslationTable = { translation: {} };

export default table;
