/*
 * Splits a vehicle list answer into the ordered result, the paging and the vehicles themselves,
 * ready for the list's success action.
 */
import { toListPaging } from '@/core/store/listPaging';
import { normalizeVehicles } from '@/core/store/normalise';
import type { VehicleListAnswer } from './types/list';

export function normalizeVehicleListResponse({ v, paging }: VehicleListAnswer) {
  const { result, entities } = normalizeVehicles({ list: v });
  return { list: result.list, paging: toListPaging(paging), entities };
}
