/** Switched on so that the code behind them starts too; the made-up modules send nothing. */
export const SERVICES = {
  MIXPANEL_TOKEN: 'token',
  ONESIGNAL_APP_ID: 'app',
  SENTRY_DSN: 'https://key@crashes.example/1',
};
