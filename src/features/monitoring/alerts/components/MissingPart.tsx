import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';

/** Stands for a part of an alert whose request has failed. */
export const MissingPart = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <EmptyStateInfographic type="network" title="something went wrong" subtitle=" " onTryAgain={onTryAgain} />
);
