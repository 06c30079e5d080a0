import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { Typography } from '@/ui/text/Typography';

/** In place of a picker's options. `onTryAgain` is given after a failed search only. */
export const NoOptions = ({ onTryAgain }: { onTryAgain?: () => void }) =>
  onTryAgain ? (
    <EmptyStateInfographic hasFailed disableFullscreen onTryAgain={onTryAgain} />
  ) : (
    <Typography translatable capitalize color="text_muted" style={{ marginTop: 24, textAlign: 'center' }}>
      no results found
    </Typography>
  );
