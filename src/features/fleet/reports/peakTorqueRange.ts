const RANGE_TAG = 'ptr_custom_range_';

/** A tag such as "ptr_custom_range_1200_1600" gives a vehicle a range of peak torque other than its model's. */
export const getMinMaxFromTags = (tags: readonly string[] = []): string[] | null =>
  tags
    .find((tag) => tag.includes(RANGE_TAG))
    ?.replace(RANGE_TAG, '')
    .split('_') ?? null;
