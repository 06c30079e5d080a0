const UAG_TAGS: readonly unknown[] = ['usfs', 'cusfs'];

/** Whether a vehicle's tags earn its alerts the "#UAG" chip. */
export const hasUagTag = (tags: unknown) => Array.isArray(tags) && tags.some((tag) => UAG_TAGS.includes(tag));
