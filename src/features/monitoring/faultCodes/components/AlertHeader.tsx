/*
 * Builds the top bar of a fault screen: the fault's code as a one-line heading, with a close
 * button at the end.
 */
import { AppBar } from '@/ui/controls/AppBar';
import { CloseButton } from '@/ui/controls/CloseButton';
import { Typography } from '@/ui/text/Typography';

export function AlertHeader({ faultCode }: { faultCode?: string }) {
  // `||` rather than `??`, so an empty code reads as 'Fault' too, not as a blank heading.
  const title = (
    <Typography role="heading" semiBold size={18} color="primary" numberOfLines={1}>
      {faultCode || 'Fault'}
    </Typography>
  );
  return <AppBar title={title} end={<CloseButton />} />;
}
