import { createContext, use } from 'react';
import type { SubscriptionStatus } from '../types';

interface Selection {
  /** None stands for every status. */
  selectedLabels: readonly SubscriptionStatus[];
  setSelectedLabels: (labels: readonly SubscriptionStatus[]) => void;
}

/** The chips that are selected on the subscriptions screen. */
export const SubsContext = createContext<Selection>({ selectedLabels: [], setSelectedLabels: () => {} });

export const useSubsContext = () => use(SubsContext);
