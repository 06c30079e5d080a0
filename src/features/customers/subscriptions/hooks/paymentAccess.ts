/*
 * Answers, from fields of the current account, whether it may pay online, which billing customer
 * it is and whether its KYC details are still wanted. The last answer builds on the others, so a
 * change to payment access also changes who sees the KYC button.
 */
import { isOrtexBuild } from '@/core/env/variants';
import { useOwnAccountValue } from '@/core/store/selectors';
import { getBillingCustomerId } from '../billingCustomer';
import { checkIfSeverityDue, type Severity } from '../severity';

export const PaymentAccountTypes = { DIRECT: 'direct', INDIRECT: 'indirect' } as const;

export const AccountLevels = {
  KEY_ACCOUNT: 'key_account',
  RETAIL_POTENTIAL: 'retail_potential',
  OEM_DEALER: 'oem_dealer',
  OEM: 'oem',
  RETAIL: 'rc',
} as const;

/** Whether the current account may renew and pay online. */
export function useCanAccessPayments() {
  const type = useOwnAccountValue('type');
  const level = useOwnAccountValue('marsolv_level');
  const isPayingType = type === PaymentAccountTypes.DIRECT || type === PaymentAccountTypes.INDIRECT;
  // All three must hold. An unknown type fails, as undefined matches neither constant, whereas an
  // unknown level passes, since only "key_account" is ruled out.
  return { canAccessPayments: isOrtexBuild && isPayingType && level !== AccountLevels.KEY_ACCOUNT };
}

export const useBillingCustomerId = () => getBillingCustomerId(useOwnAccountValue('zoho_customers'));

export function useKycDetails() {
  const kycDetails = useOwnAccountValue('kyc_details');
  // Null, undefined and an empty string count as no details; any other value, even an empty
  // object, counts as given.
  return { kycDetails, isKycAvailable: (kycDetails ?? '') !== '' };
}

/** Whether the current account has to give its billing details before it can act on a reminder. */
export function useIsKycButtonVisible(severity: Severity) {
  const customerId = useBillingCustomerId();
  const { canAccessPayments } = useCanAccessPayments();
  const { isKycAvailable } = useKycDetails();
  return {
    isKycButtonVisible: !customerId && canAccessPayments && checkIfSeverityDue(severity) && !isKycAvailable,
  };
}
