import type { ReactNode } from 'react';
import { Typography } from '@/ui/text/Typography';

/** "System: Powertrain". The label is shown as given. */
export function Fact({ label, children }: { label: string; children?: ReactNode }) {
  return (
    <Typography>
      <Typography bold>{`${label}: `}</Typography>
      {children}
    </Typography>
  );
}
