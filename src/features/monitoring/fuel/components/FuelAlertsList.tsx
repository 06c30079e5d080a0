/*
 * Lists the stored period's fuel events of one type and hosts the dialog for their filling logs. A
 * card hands over its alert's id and previous value, and that one piece of state decides whether
 * the dialog is open and for which alert. When a log was saved or deleted, the callback closes the
 * dialog and sends the new filling to the fuel state.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useTranslation } from '@/i18n';
import { CustomModal } from '@/ui/controls/CustomModal';
import { ExpandableList } from '@/ui/lists/ExpandableList';
import { getText, listEvents } from '../listEvents';
import { updateFillingDetails } from '../state/fuel';
import { AddFillingLogModal } from './AddFillingLogModal';
import { EmptyText } from './EmptyText';
import { AlertCard } from './events/AlertCard';

/**
 * The list for 'venting' takes in 'fuel_chori' events too, which listEvents then gives as
 * ventings.
 */
type FuelEventType = 'fuel_bhara' | 'fuel_chori' | 'venting' | 'fuel_sensor_open';

/** The period's events of one type, and the dialog for their filling logs. */
export function FuelAlertsList({ type }: { type: FuelEventType }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const events = listEvents(useStateAtPath('fuel.fuelInfo.fuel_alerts'), type);
  // Each opening sets a new object, so the callback below can tell by identity whether the dialog
  // is still the same one.
  const [logging, setLogging] = useState<{ alertId: string; previousValue?: number | null }>();
  const closeModal = () => setLogging(undefined);
  // Has to stay below the hooks, which must run in the same order whether or not there are events.
  if (events.length === 0) return <EmptyText text={getText(type)} />;

  const alertCount = events.length;
  return (
    <>
      <ExpandableList
        data={events}
        renderItem={({ item }) => (
          <AlertCard
            data={item}
            showFillingLogModal={(alertId, previousValue) => setLogging({ alertId, previousValue })}
          />
        )}
        customExpandedButtonText={
          type === 'fuel_sensor_open' ? `Show all ${alertCount} logs` : t('show_all_alerts', { alertCount })
        }
      />
      <CustomModal isVisible={Boolean(logging)} onBackdropPress={closeModal} onBackButtonPress={closeModal}>
        {logging && (
          <AddFillingLogModal
            {...logging}
            closeModal={closeModal}
            closeModalAndRefresh={(alert_id, actual_filling) => {
              // If the user has opened the dialog for another event meanwhile, leave it open.
              setLogging((open) => (open === logging ? undefined : open));
              // Runs even if another event's dialog is open by now, since this alert's log has
              // changed all the same.
              dispatch(updateFillingDetails({ alert_id, actual_filling }));
            }}
          />
        )}
      </CustomModal>
    </>
  );
}
