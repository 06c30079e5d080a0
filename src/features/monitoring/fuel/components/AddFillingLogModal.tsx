/*
 * Lets people save or delete the amount filled in at an alert, typed in the unit that the app
 * shows. Text, amount and unit are derived on each render from what was typed, the previous value
 * and the vehicle's fuel; toStoredAmount converts the amount back and addFillingLog posts it. A
 * success puts the alert into the entity store and then calls the host, which closes the dialog.
 * After a failure the dialog stays open with an error.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { NoAnswerError } from '@/core/http/envelope';
import type { ActualFillingRecord } from '@/core/records/alert';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useAccountFacts } from '@/core/units/accountUnits';
import { useFuelOf } from '@/core/units/UnitsProvider';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { getEntityDetailsSuccess } from '@/features/data/entity/state/entity';
import { useTranslation } from '@/i18n';
import { AlertBox } from '@/ui/controls/AlertBox';
import { Button } from '@/ui/controls/Button';
import { CheckBox } from '@/ui/controls/CheckBox';
import { DialogCard } from '@/ui/controls/DialogCard';
import { TextField } from '@/ui/controls/TextField';
import { useOutcome } from '@/ui/controls/useOutcome';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { addFillingLog } from '../api/addFillingLog';
import { keepAmount, toStoredAmount } from '../fillingAmount';

interface AddFillingLogModalProps {
  alertId: string;
  /** As it is stored. */
  previousValue?: number | null;
  /**
   * Takes the unit of gas in place of the one of the current vehicle's fuel.
   */
  showFillingLogsInKgs?: boolean;
  closeModal: () => void;
  closeModalAndRefresh: (alertId: string, actualFilling: ActualFillingRecord | null | undefined) => void;
}

/** The content of a dialog in which people record what was really filled in. Its host draws it only while it is open. */
export function AddFillingLogModal({
  alertId,
  previousValue,
  showFillingLogsInKgs = false,
  closeModal,
  closeModalAndRefresh,
}: AddFillingLogModalProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const account = useAccountFacts();
  const fuelOf = useFuelOf();
  const vehicleFuel = useVehicleFuel({ vehicleId: useCurrentVehicleId() });
  // People type the amount in the unit in which the app shows it elsewhere.
  const { getFuel } = showFillingLogsInKgs ? fuelOf('gas') : vehicleFuel;
  // The formatted text is a number, a space and the unit, so formatting 0 is enough to learn the
  // unit: "0 gal" gives "gal".
  const [, unit = ''] = getFuel(0).split(' ');
  // Undefined until the first edit, which lets the field show the previous value; once emptied it
  // is '' and stays empty.
  const [typed, setTyped] = useState<string>();
  const [isAuthentic, setAuthentic] = useState(false);
  // Names the request under way, and disables both buttons so that a second one can't start beside
  // it.
  const [running, setRunning] = useState<'save' | 'delete'>();
  const [error, setError] = useState('');
  const { hear } = useOutcome();
  // Parsing drops the unit again: in gallons, a stored 12.5 starts the field as 3.3. A previous
  // value of 0 or none leaves it empty.
  const text = typed ?? (previousValue ? String(Number.parseFloat(getFuel(previousValue))) : '');
  const amount = Number.parseFloat(text);

  async function log(kind: 'save' | 'delete'): Promise<void> {
    // A delete works with an empty field too: the amount is then NaN, but addFillingLog sends null
    // in its place.
    const value = toStoredAmount(amount, unit, account);
    const answer = await addFillingLog(alertId, value, kind === 'delete', { is_authentic: isAuthentic });
    const alert = answer?.result?.[0];
    // A failed addFillingLog gives undefined and doesn't reject, so the error is raised here for
    // send to catch.
    if (!alert) throw new NoAnswerError();
    dispatch(
      getEntityDetailsSuccess({
        [alertId]: { entity_id: alertId, entity_type: 'alert_log', entity_details: alert },
      }),
    );
    // Comes after the dispatch, so the store already has the new record when the host refreshes.
    // The answer may carry its id as _id or not at all.
    closeModalAndRefresh(alert.id ?? alert._id ?? alertId, alert.actual_filling);
  }

  function send(kind: 'save' | 'delete') {
    setRunning(kind);
    setError('');
    // Only a failure frees the buttons again; after a success the host takes the dialog away.
    hear(log(kind), () => "Couldn't save the filling log").catch(() => {
      setRunning(undefined);
      setError('Failed');
    });
  }

  // Only saving needs a number, so the delete button calls send directly.
  const save = () => (Number.isNaN(amount) ? setError(withOneCapital(t('input invalid'))) : send('save'));

  return (
    <DialogCard title={t('Add Filling Log')} onClose={closeModal}>
      <TextField
        placeholder={withOneCapital(t('amount'))}
        inputMode="decimal"
        value={text}
        // Keypads of some regions have a comma in place of the point.
        onChangeText={(next) => setTyped(keepAmount(next.replace(',', '.')))}
        end={
          <Typography size={16} color="muted_text">
            {unit}
          </Typography>
        }
      />
      <CheckBox value={isAuthentic} onValueChange={setAuthentic} title={withOneCapital(t('authentic'))} />
      <View style={styles.buttons}>
        <Button
          mode="outlined"
          disabled={running !== undefined}
          loading={running === 'delete'}
          onPress={() => send('delete')}
          style={styles.button}
        >
          {t('Delete')}
        </Button>
        <Button
          mode="contained"
          disabled={running !== undefined}
          loading={running !== undefined}
          onPress={save}
          style={styles.button}
        >
          {t('Save')}
        </Button>
      </View>
      <AlertBox type="error" text={error} />
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
