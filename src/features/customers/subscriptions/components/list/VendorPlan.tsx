/*
 * Shows the price line of the last entry in plan_infos, a fixed label for a vendor plan, or
 * nothing.
 */
import { getShowableString } from '@/core/format/text';
import type { SubscriptionItem } from '@/features/customers/subscriptions/types';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { TaxInfoText } from '../TaxInfoText';

/** The price of a subscription's current plan, where there is one to tell. */
export function VendorPlan({
  data,
  isItemHidden = false,
}: {
  data: SubscriptionItem;
  isItemHidden?: boolean;
}) {
  const { t } = useTranslation();
  // A missing or empty plan list gives undefined, which falls through to null below.
  const plan = data.plan_infos?.at(-1);
  if (plan?.is_vendor_plan) {
    return (
      <Typography translatable startCase semiBold color="major">
        On Vendor Plan
      </Typography>
    );
  }
  // A rate of 0 counts as no price. This comes before the hidden case, so the dash appears only
  // where a price is being withheld.
  if (!plan?.subscription_rate || !plan.subscription_frequency) return null;
  if (isItemHidden) return <Typography>-</Typography>;
  return (
    <Typography semiBold>
      {`₹ ${plan.subscription_rate} + `}
      <TaxInfoText semiBold />
      {` (${getShowableString(t(plan.subscription_frequency))})`}
    </Typography>
  );
}
