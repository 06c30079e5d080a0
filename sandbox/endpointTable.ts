import { accountEndpoints } from './routes/accounts';
import { alertLogEndpoints } from './routes/alertLogs';
import { alertRuleEndpoints } from './routes/alertRules';
import { briefReportEndpoints } from './routes/briefReports';
import { comparisonEndpoints } from './routes/comparison';
import { dashboardEndpoints } from './routes/dashboard';
import { dealershipEndpoints } from './routes/dealerships';
import { deviceEndpoints } from './routes/devices';
import { driverChangeEndpoints } from './routes/driverChanges';
import { driverOnboardingEndpoints } from './routes/driverOnboarding';
import { driverSearchEndpoints } from './routes/driverSearch';
import { driverEndpoints } from './routes/drivers';
import { entityEndpoints } from './routes/entities';
import { faultAggregationEndpoints } from './routes/faultAggregations';
import { faultCodeEndpoints } from './routes/faultCodes';
import { fillingLogEndpoints } from './routes/fillingLogs';
import { geofenceChangeEndpoints } from './routes/geofenceChanges';
import { geofenceEndpoints } from './routes/geofences';
import { groupEndpoints } from './routes/groups';
import { healthEndpoints } from './routes/health';
import { historyEndpoints } from './routes/history';
import { hubReportEndpoints } from './routes/hubReports';
import { installationPhotoEndpoints } from './routes/installationPhotos';
import { jobEndpoints } from './routes/jobs';
import { lossEndpoints } from './routes/losses';
import { maintenanceEndpoints } from './routes/maintenance';
import { notificationEndpoints } from './routes/notifications';
import { odometerReportEndpoints } from './routes/odometerReports';
import { paymentEndpoints } from './routes/payments';
import { profileEndpoints } from './routes/profile';
import { regionEndpoints } from './routes/region';
import { reminderEndpoints } from './routes/reminders';
import { signInEndpoints } from './routes/signIn';
import { specCatalogueEndpoints } from './routes/specCatalogues';
import { specChangeEndpoints } from './routes/specChanges';
import { specificationEndpoints } from './routes/specifications';
import { subscriptionEndpoints } from './routes/subscriptions';
import { summaryEndpoints } from './routes/summaries';
import { tankEndpoints } from './routes/tanks';
import { trackerEndpoints } from './routes/trackers';
import { trackingLinkEndpoints } from './routes/trackingLinks';
import { tripEndpoints } from './routes/trips';
import { userEndpoints } from './routes/users';
import { vehicleEndpoints } from './routes/vehicles';
import { visitEndpoints } from './routes/visits';

/** The REST interface, one line a file of `routes/`. What isn't REST serves itself: see `startSandbox.ts`. */
export const ENDPOINT_TABLE = [
  ...signInEndpoints,
  ...profileEndpoints,
  ...userEndpoints,
  ...regionEndpoints,
  ...accountEndpoints,
  ...visitEndpoints,
  ...driverSearchEndpoints,
  ...driverChangeEndpoints,
  ...specificationEndpoints,
  ...specCatalogueEndpoints,
  ...specChangeEndpoints,
  ...geofenceEndpoints,
  ...geofenceChangeEndpoints,
  ...dealershipEndpoints,
  ...jobEndpoints,
  ...entityEndpoints,
  ...driverEndpoints,
  ...driverOnboardingEndpoints,
  ...fillingLogEndpoints,
  ...notificationEndpoints,
  ...dashboardEndpoints,
  ...summaryEndpoints,
  ...comparisonEndpoints,
  ...hubReportEndpoints,
  ...odometerReportEndpoints,
  ...lossEndpoints,
  ...faultAggregationEndpoints,
  ...faultCodeEndpoints,
  ...healthEndpoints,
  ...reminderEndpoints,
  ...maintenanceEndpoints,
  ...briefReportEndpoints,
  ...vehicleEndpoints,
  ...trackingLinkEndpoints,
  ...groupEndpoints,
  ...tripEndpoints,
  ...historyEndpoints,
  ...alertLogEndpoints,
  ...alertRuleEndpoints,
  ...tankEndpoints,
  ...subscriptionEndpoints,
  ...paymentEndpoints,
  ...deviceEndpoints,
  ...trackerEndpoints,
  ...installationPhotoEndpoints,
];
