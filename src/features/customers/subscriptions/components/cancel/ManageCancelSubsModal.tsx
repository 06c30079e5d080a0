/*
 * Leads the user through one dialog in three stages: choosing subscriptions, agreeing to the
 * charges, and reading those charges. The modal holds the current stage, and the button at its
 * foot makes each move between stages. The chosen vehicles and the wish to disable them live in
 * the store, so the next screen can read them, while the stage and the agreement are local and are
 * lost when the dialog unmounts. Nothing is cancelled here: the last step closes the dialog and
 * opens the feedback screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { navigate } from '@/core/navigation/navigation';
import { useTarget } from '@/features/customers/subscriptions/hooks/useTarget';
import {
  selectCancellation,
  selectManageVehicles,
  setAlsoDisableVehicles,
} from '@/features/customers/subscriptions/state/subscriptions';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { CheckBox } from '@/ui/controls/CheckBox';
import { DialogCard } from '@/ui/controls/DialogCard';
import { showSnackbar } from '@/ui/controls/snackbar';
import { Typography } from '@/ui/text/Typography';
import { ButtonRow } from '../ButtonRow';
import { FilterChips } from '../picker/FilterChips';
import { SubscriptionItemsList } from '../picker/SubscriptionItemsList';
import { ConfirmationPopup } from './ConfirmationPopup';
import { ReactivationTable } from './ReactivationTable';

/**
 * The keys double as the stage names, so a new stage needs an entry here and one in the button
 * table of SubmitButton.
 */
const HEADINGS = {
  list: 'Cancel Subscriptions',
  confirmation: 'Are you sure you want to cancel subscriptions',
  reactivation: 'Reactivation Charges',
};
type Stage = keyof typeof HEADINGS;

/** Picks what to cancel and takes the agreement to the charges. The feedback screen, which follows, sends it. */
export function ManageCancelSubsModal({ hideModal }: { hideModal: () => void }) {
  const { target } = useTarget();
  // Each mount begins at the list. The later stages lead to one another but not back to the list.
  const [stage, setStage] = useState<Stage>('list');
  return (
    <DialogCard title={HEADINGS[stage]} titleLines={3} onClose={hideModal}>
      {stage === 'list' && (
        <>
          <Typography size={14} color="muted_text">
            {`Canceling due/overdue subscriptions will move the ${target}s to safe custody`}
          </Typography>
          <FilterChips type="active" />
          <SubscriptionItemsList type="active" />
          <DisableCheckbox />
        </>
      )}
      {stage === 'confirmation' && <ConfirmationPopup />}
      {stage === 'reactivation' && <ReactivationTable />}
      <SubmitButton hideModal={hideModal} stage={stage} setStage={setStage} />
    </DialogCard>
  );
}

function DisableCheckbox() {
  const dispatch = useDispatch();
  const { target } = useTarget();
  const { alsoDisableVehicles } = useSelector(selectCancellation);
  return (
    <CheckBox
      title={`Disable selected ${target}s also`}
      value={alsoDisableVehicles}
      onValueChange={(isOn) => dispatch(setAlsoDisableVehicles(isOn))}
    />
  );
}

interface SubmitButtonProps {
  hideModal: () => void;
  stage: Stage;
  setStage: (stage: Stage) => void;
}

/** Mounted through all stages, so that the agreement survives a look at the charges. */
function SubmitButton({ hideModal, stage, setStage }: SubmitButtonProps) {
  const { t } = useTranslation();
  // Read from the store in each stage, so the buttons follow the selection as it stands now, not
  // as it was when the list was left.
  const isEmpty = useSelector(selectManageVehicles).list.length === 0;
  const [isAgreed, setAgreed] = useState(false);

  // Serves both "Proceed" on the list and "Ok" on the charges, which is how the charges lead back
  // to the confirmation. "Ok" is not disabled for an empty selection, so there this check is what
  // answers with a message.
  const confirm = () => (isEmpty ? showSnackbar('No vehicles selected') : setStage('confirmation'));
  const askForFeedback = () => {
    hideModal();
    navigate('SubscriptionFeedbackScreen');
  };
  // All three entries are built on each render and the stage picks one. With two vehicles chosen
  // and no agreement, the confirmation entry gives !false || false, so the button is disabled;
  // ticking the box makes it false || false and enables it.
  const { label, disabled, onPress } = {
    list: { label: 'Proceed', disabled: isEmpty, onPress: confirm },
    confirmation: { label: t('proceed'), disabled: !isAgreed || isEmpty, onPress: askForFeedback },
    reactivation: { label: 'Ok', disabled: false, onPress: confirm },
  }[stage];

  return (
    <>
      {stage === 'confirmation' && (
        <View style={styles.agreement}>
          <CheckBox title={t('I agree with')} value={isAgreed} onValueChange={setAgreed} />
          <Typography
            role="link"
            semiBold
            color="primary"
            style={styles.link}
            onPress={() => setStage('reactivation')}
          >
            {t('Reactivation Charges')}
          </Typography>
        </View>
      )}
      <ButtonRow>
        <Button mode="contained" disabled={disabled} onPress={onPress}>
          {label}
        </Button>
      </ButtonRow>
    </>
  );
}

const styles = StyleSheet.create({
  agreement: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  link: { paddingVertical: 8, paddingHorizontal: 4 },
});
