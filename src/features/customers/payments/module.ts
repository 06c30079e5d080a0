import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { accountKycReducer } from './state/accountKyc';
import { paymentsReducer } from './state/payments';
import { paymentsHistoryReducer } from './state/paymentsHistory';
import { zohoCustomersReducer } from './state/zohoCustomers';
import { billingWorkers } from './workers/billing';
import { paymentWorkers } from './workers/payment';
import { uploadKycData } from './workers/uploadKycData';

export const createPaymentsModule = (): FeatureModule => ({
  id: MODULE_IDS.PAYMENTS_MODULE,
  reducerMap: {
    payments: paymentsReducer,
    accountKyc: accountKycReducer,
    zohoCustomers: zohoCustomersReducer,
    paymentsHistory: paymentsHistoryReducer,
  },
  workers: [...paymentWorkers, uploadKycData, ...billingWorkers],
});
