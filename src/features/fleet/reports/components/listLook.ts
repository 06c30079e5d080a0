import type { ListProps } from '@/ui/lists/ListWithPlaceholder';

/** The last card ends as far from the edge as the first begins. */
export const LIST_LOOK = { contentContainerStyle: { paddingBottom: 12 } } satisfies Partial<
  ListProps<unknown>
>;
