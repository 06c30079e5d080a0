import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import type { GroupListQuery } from './api/getGroupList';
import { type GroupState, getGroupList, groupReducer } from './state/groups';
import { groupWorkers } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    group?: GroupState;
  }
}

export const createGroupModule = (options: GroupListQuery = {}): FeatureModule => ({
  id: MODULE_IDS.GROUP_MODULE,
  reducerMap: { group: groupReducer },
  workers: groupWorkers,
  initialActions: [getGroupList(options)],
});
