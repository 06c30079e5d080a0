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
        const { widgetId, otherwise, pnum } = action;
        const last = lastFetches.get(widgetId);
        const page = pnum ? { append: true, pnum } : {};
        dispatch(getData(last ? last.filterObject : otherwise, widgetId, page, last?.customGroupBy));
      },
      stop: () => lastFetches.clear(),
    };
  },
};
