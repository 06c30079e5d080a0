import type { ConfigOverrides } from '@/core/config/configStore';
import { dropNulls } from '@/core/http/dropNulls';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { flag, fullyEncoded, ifAny } from '@/core/http/query';
import type { DtcInfoRecord } from '../types';

/** What a code's meaning depends on. */
export interface VehicleTraits {
  vehicleId?: string;
  manufacturer?: string;
  protocol?: string;
  emissionStandard?: string;
}

export interface DtcInfoQuery {
  getMappedCausesAndSymptoms?: boolean;
  psize?: number;
  dtcInfoWithFmi?: boolean;
}

type Request = ConfigOverrides & VehicleTraits & DtcInfoQuery & { codes?: readonly string[] };

/** The descriptions of some code strings. */
export async function getDtcInfoListAPI(request: Request, signal?: AbortSignal) {
  const answer = await getOwn<ResponseEnvelope & { dtcs?: (DtcInfoRecord | null)[] | null }>(
    'dtc/listV2',
    {
      codes: fullyEncoded(request.codes),
      man: ifAny(request.manufacturer),
      protocol: ifAny(request.protocol),
      vehicle_id: ifAny(request.vehicleId),
      emission_standard: ifAny(request.emissionStandard),
      get_mapped_causes_and_symptoms: request.getMappedCausesAndSymptoms ?? false,
      psize: request.psize,
      dtc_info_with_fmi: flag(request.dtcInfoWithFmi),
    },
    { as: request, without: 'account', signal },
  );
  return { ...answer, dtcs: dropNulls(answer.dtcs) };
}
