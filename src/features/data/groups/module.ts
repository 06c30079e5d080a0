import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import type { GroupListQuery } from './api/getGroupList';
import { allGroupsWorker } from './portal/allGroupsWorker';
import { type GroupState, getGroupList, groupReducer } from './state/groups';
import { groupListWorker } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    group?: GroupState;
  }
}

/** With `null` nothing is fetched until a screen asks. */
export const createGroupModule = (options: GroupListQuery | null = {}): FeatureModule => ({
  id: MODULE_IDS.GROUP_MODULE,
  reducerMap: { group: groupReducer },
  workers: [groupListWorker, allGroupsWorker],
  initialActions: options ? [getGroupList(options)] : [],
});
