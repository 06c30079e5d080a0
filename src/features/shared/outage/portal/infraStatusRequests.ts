import axios from 'axios';
import { buildConfig } from '@/core/env/buildConfig';

/** Asks the status service, which is not part of the back end and knows none of its headers. */
export async function getInfraStatusAPI(service = 'all'): Promise<unknown> {
  const url = `${buildConfig.INFRA_STATUS_URL}getStatus/${encodeURIComponent(service)}`;
  return (await axios.get(url)).data;
}
