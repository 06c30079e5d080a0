import type { RestartApp } from './types';

export const restartApp: RestartApp = () => {
  history.replaceState(null, '', location.pathname);
  location.reload();
};
