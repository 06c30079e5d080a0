import type { FeatureModule } from '@/core/store/featureModule';
import { createDriverModule } from '@/features/data/drivers/module';
import { createTripSummaryModule } from '@/features/data/tripSummary/module';
import { createAdBlueModule } from '@/features/monitoring/adblue/module';
import { createSocModule } from '@/features/monitoring/evCharge/module';
import { createDtcModule } from '@/features/monitoring/faultCodes/module';
import { createFuelModule } from '@/features/monitoring/fuel/module';
import { createHealthAlgosModule } from '@/features/monitoring/health/module';

/** What a vehicle's pages show. The list keeps it from one vehicle to the next. */
export const createVehiclePageModules = (): FeatureModule[] => [
  createDtcModule(),
  createTripSummaryModule(),
  createFuelModule(),
  createDriverModule(),
  createAdBlueModule(),
  createSocModule(),
  createHealthAlgosModule(),
];
