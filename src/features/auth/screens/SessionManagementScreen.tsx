/*
 * Dispatches fetchActiveSessions on mounting, and adds its route, which takes no parameters, to
 * the shared RouteParams by declaration merging.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { fetchActiveSessions } from '../state/activeSession';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    SessionManagementScreen: undefined;
  }
}

export function SessionManagementScreen() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(fetchActiveSessions());
  }, [dispatch]);
  return <View />;
}
