import type { RowIn } from '@/core/navigation/routeRows';

const ROOM_IN_BAR = 3;

/** The tabs of a person's routes: those in the bar, and those in the sheet behind "more". */
export function splitTabs(routes: readonly RowIn<'drawer'>[]) {
  const tabs = routes
    .flatMap(({ name, bottomTab }) => (bottomTab ? { name, ...bottomTab } : []))
    .sort((one, other) => one.order - other.order);
  return { bar: tabs.slice(0, ROOM_IN_BAR), sheet: tabs.slice(ROOM_IN_BAR) };
}
