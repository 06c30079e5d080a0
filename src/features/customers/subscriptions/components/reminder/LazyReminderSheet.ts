import { lazyPart } from '@/core/navigation/lazyScreen';

/** Most starts bring no reminder, and needn't load the way to a payment. */
export const LazyReminderSheet = lazyPart(async () => (await import('./ReminderSheet')).ReminderSheet);
