import { useCallback, useState } from 'react';

/** Whether a dialog shows, one call for each dialog. */
export function useAlertModal() {
  const [alertVisible, setAlertVisible] = useState(false);
  // By hand, because effects of callers depend on them.
  const showAlert = useCallback(() => setAlertVisible(true), []);
  const hideAlert = useCallback(() => setAlertVisible(false), []);
  return { alertVisible, setAlertVisible, showAlert, hideAlert };
}
