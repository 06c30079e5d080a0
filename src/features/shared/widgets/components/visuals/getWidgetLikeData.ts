import { getAtPath } from '@/core/store/path';
import type { ReduxConfig } from '@/features/shared/widgets/types';

/** Rows of another feature, under the names that a widget's own rows have. */
export const getWidgetLikeData = (rows: readonly unknown[], { dataValues = [], getFullData }: ReduxConfig) =>
  rows.map((row) => ({
    ...Object.fromEntries(dataValues.map(({ key, as = 'lost' }) => [as, getAtPath(row, key)])),
    ...(getFullData && { fullData: row }),
  }));
