/*
 * Stacks an alert's map, body and footer. The two flags choose one of three bodies, and the opened
 * alert supplies the data for all parts. One useShareEntry call links the footer's share button
 * with the area that ShareDetails wraps.
 */
import type { OpenedAlert } from '@/features/monitoring/alerts/hooks/useOpenedAlert';
import type { AlertDetailsParams } from '@/features/monitoring/alerts/types';
import { ShareDetails } from '@/features/shared/sharing/components/ShareDetails';
import { useShareEntry } from '@/features/shared/sharing/hooks/useShareEntry';
import { AlertContextualInfo } from './AlertContextualInfo';
import { AlertFooter } from './AlertFooter';
import { AlertLocation } from './AlertLocation';
import { ContextualInfo } from './ContextualInfo';
import { ExceptionsInfo } from './ExceptionsInfo';

interface DetailsComponentsProps extends Pick<AlertDetailsParams, 'isAlert' | 'isException'> {
  alert: OpenedAlert;
}

/**
 * The exception flag is asked first, so it wins when both are set; with neither, the alert is
 * treated as a whole record.
 */
function Body({ alert, isAlert, isException }: DetailsComponentsProps) {
  if (isException) return <ExceptionsInfo data={alert.data} />;
  if (isAlert) return <AlertContextualInfo data={alert.data} />;
  return <ContextualInfo alert={alert} />;
}

/** An alert's map and body, which can be shared, over its actions. */
export function DetailsComponents(props: DetailsComponentsProps) {
  const { data, place, endLocAddress, shareId } = props.alert;
  const { shareHandler, share } = useShareEntry();
  // The footer stands outside ShareDetails. Without a shareId it gets no share action, though
  // AlertFooter may still add its call.
  return (
    <>
      <ShareDetails entityId={shareId} shareHandler={shareHandler}>
        <AlertLocation location={place} data={data} endLocAddress={endLocAddress} />
        <Body {...props} />
      </ShareDetails>
      <AlertFooter actions={shareId ? [{ label: 'share', icon: 'share-variant', onPress: share }] : []} />
    </>
  );
}
