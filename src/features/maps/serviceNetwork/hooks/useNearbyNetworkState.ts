import { useStateAtPath } from '@/core/store/useStateAtPath';
import { initialNetworkState } from '../state/rudvalenNetwork';

export const useNearbyNetworkState = () => useStateAtPath('rudvalenNetwork') ?? initialNetworkState;
