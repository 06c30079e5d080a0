import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { checkJobStatus } from '../state/payments';
import type { JobStatus } from '../types';

export type PaymentStatus = JobStatus | 'failed';

/** Follows the job that the verification has started. Without one, a payment that hasn't failed is pending. */
export function usePaymentStatus(isAlreadyFailed: boolean): PaymentStatus {
  const dispatch = useDispatch();
  const jobId = useStateAtPath('payments.payment.job_details.id');
  const jobStatus = useStateAtPath('payments.jobStatus');
  const [followedJob, setFollowedJob] = useState<string>();

  useEffect(() => {
    if (isAlreadyFailed || !jobId) return;
    dispatch(checkJobStatus({ jobId }));
    setFollowedJob(jobId);
  }, [jobId, isAlreadyFailed, dispatch]);

  if (isAlreadyFailed) return 'failed';
  if (!jobId) return 'pending';
  // Until this job is followed, the stored status is that of an earlier one.
  return (followedJob === jobId && jobStatus) || 'not_captured';
}
