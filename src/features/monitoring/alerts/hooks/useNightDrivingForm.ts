import { useState } from 'react';
import { useIsCurrentAccountUser, useIsMarsolvUser } from '@/core/access/users';
import {
  useAccountConfigInConfig,
  useCurrentAccountIdInConfig,
  useUserInConfig,
} from '@/core/config/ConfigProvider';
import { onlyCustomersTypes } from '@/core/constants/users';
import { useOwnAccountValue } from '@/core/store/selectors';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import { COUNTS_WIDGET } from '../list/widgetIds';

function useMayConfigure(): boolean {
  const hasAdminRole = useUserInConfig()?.role === 'admin';
  const isOwnAccount = useIsCurrentAccountUser();
  const isStaff = useIsMarsolvUser();
  const accountType = useOwnAccountValue('type');
  return hasAdminRole && (isOwnAccount || isStaff) && onlyCustomersTypes.includes(accountType ?? '');
}

/** When the form for the account's night-driving rule is offered, and when it shows. */
export function useNightDrivingForm(selectedFilters: readonly string[]) {
  const mayConfigure = useMayConfigure() && selectedFilters.includes('unscheduled_driving');
  const count = useWidgetData({ widgetId: COUNTS_WIDGET })?.output?.[0]?.unscheduled_driving;
  const accountConfig = useAccountConfigInConfig();
  // The account's record tells while its configuration is under way or has failed.
  const listedRules = useOwnAccountValue('alert_config');
  const rule = (accountConfig?.alert_config || listedRules || undefined)?.unscheduled_driving?.config;
  // A configuration without any alert settings has no rule either.
  const isKnown = Boolean(accountConfig || listedRules);
  const accountId = useCurrentAccountIdInConfig();
  const [setFor, setSetFor] = useState<{ accountId: typeof accountId }>();
  const wasSet = setFor !== undefined && setFor.accountId === accountId;
  // Counts travel as text, and one that hasn't come yet isn't none.
  const isUnused = count === '0' && isKnown && !rule;
  const opensByItself = mayConfigure && isUnused && !wasSet;

  // What a person has opened or closed holds until the situation changes: a new count, or an earlier form's rule that has
  // been saved meanwhile, closes nothing.
  const situation = [accountId, mayConfigure, opensByItself].join();
  const [form, setForm] = useState({ situation, isShown: opensByItself });
  if (form.situation !== situation) setForm({ situation, isShown: opensByItself });
  const close = () => setForm({ situation, isShown: false });

  return {
    accountId,
    mayConfigure,
    isShown: form.isShown,
    open: () => setForm({ situation, isShown: true }),
    formProps: {
      rule,
      hasNoAlerts: Number(count) < 1,
      fullscreenMode: !opensByItself,
      onClose: close,
      onConfigSet: () => {
        setSetFor({ accountId });
        close();
      },
    },
  };
}
