import { dropNulls } from '@/core/http/dropNulls';
import type { JobResult, JobStage, JobStatus } from './types';

const isActivation = ({ tag, status }: JobStage) =>
  tag === 'process_subscription_activation' && status === 'completed';

const isCapture = ({ tag, status, output }: JobStage) =>
  tag === 'capture_payment' && status === 'completed' && output?.status === 'completed';

function statusOf(stages: JobStage[]): JobStatus {
  if (stages.some(isActivation)) return 'success';
  const last = stages.at(-1);
  return last && isCapture(last) ? 'processing' : 'not_captured';
}

/** What one read of the activation job tells. Until the activation the last stage decides, so a status may fall back. */
export function getJobVerdict([job]: JobResult) {
  const stages = dropNulls(job?.stages_result) ?? [];
  const invoicing = stages.findLast(({ tag }) => tag === 'estimate_to_invoice_task');
  return { status: statusOf(stages), invoiceUrl: invoicing?.output?.tax_invoice?.invoice_url };
}
