import type { Paging } from '@/core/http/fetchAllPages';
import { normalizeVehicles } from '@/core/store/normalise';
import type { ListPaging, VehicleListAnswer } from './types/list';

function toListPaging({ pnum = 1, psize = 0, total = 0 }: Paging): ListPaging {
  return {
    pnum,
    total,
    psize,
    start: (pnum - 1) * psize + 1,
    end: Math.min(pnum * psize, total),
    pages: psize > 0 ? Math.ceil(total / psize) : 0,
  };
}

export function normalizeVehicleListResponse({ v, paging }: VehicleListAnswer) {
  const { result, entities } = normalizeVehicles({ list: v });
  const listPaging: ListPaging = paging ? toListPaging(paging) : {};
  return { list: result.list, paging: listPaging, entities };
}
