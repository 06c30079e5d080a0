import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { popTo } from '@/core/navigation/navigation';
import { useComeIntoSight } from '@/core/navigation/useComeIntoSight';
import { useTarget } from '@/features/customers/subscriptions/hooks/useTarget';
import { raiseInvoice, resetRaiseInvoice } from '@/features/customers/subscriptions/state/raiseInvoice';
import { raiseInvoiceWatcher } from '@/features/customers/subscriptions/workers/raiseInvoiceWatcher';
import { useTranslation } from '@/i18n';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useSave } from '@/ui/controls/useSave';
import { readRefusal, toJsonText } from '../failures';
import { getInvoiceRequest } from '../renewal/invoiceRequest';
import { useRenewalList, useSelectedIds } from './selection';

/** Raises the estimate of the selection, and leads on to its confirmation. */
export function useRaiseInvoiceHandler(onFailure: (message: string) => void) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const mixpanel = useMixpanel();
  const list = useRenewalList();
  const { selectedIds, planSummary } = useSelectedIds();
  const accountId = useCurrentAccountIdInConfig() ?? '';
  const { isGenset } = useTarget();

  const { mustWait, send } = useSave(raiseInvoiceWatcher);
  const comeIntoSight = useComeIntoSight();

  const onRaised = async () => {
    await comeIntoSight();
    dispatch(resetRaiseInvoice());
    showSnackbar(t('Invoice Raised Successfully'), { color: 'good' });
    // After an edit of the billing details the confirmation is open already, further down.
    popTo('RazorpayConfirmScreen');
  };
  const onError = (error: unknown) => {
    mixpanel?.track('AppV2: Raise Invoice Error', { error: toJsonText(error) });
    onFailure(readRefusal(error)?.status.message ?? 'Please try again');
  };

  /** Tells whether it has sent anything. */
  const handleRaiseInvoice = () => {
    if (planSummary.totalAmount === 0 || mustWait) return false;
    const request = getInvoiceRequest({ list, selectedIds, accountId, isGenset });
    mixpanel?.track('AppV2: Raise Invoice Button Clicked', { raiseInvoiceBody: request.body });
    send(raiseInvoice(request)).then(onRaised, onError);
    return true;
  };

  return { handleRaiseInvoice, loading: mustWait, isEmpty: selectedIds.length === 0 };
}
