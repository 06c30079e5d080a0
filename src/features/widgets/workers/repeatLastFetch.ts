import type { Worker } from '@/core/store/workers';
import { getData, repeatLastFetch } from '../state/actions';

/** What it remembers is made when it starts, so it goes with the module at a logout. */
export const repeatLastFetchSaga: Worker = {
  start({ dispatch }) {
    const lastFetches = new Map<string, ReturnType<typeof getData>>();
    return {
      receive(action) {
        if (getData.match(action) && !action.exportFile) lastFetches.set(action.widgetId, action);
        if (!repeatLastFetch.match(action)) return;
        const last = lastFetches.get(action.widgetId);
        dispatch(
          getData(last ? last.filterObject : action.otherwise, action.widgetId, {}, last?.customGroupBy),
        );
      },
      stop: () => lastFetches.clear(),
    };
  },
};
