/*
 * Draws the form for an account's night-driving rule, either as a plain page or inside
 * `FullScreenForm`. What is shown is the stored rule with this form's own choices laid over it. A
 * choice goes to the local state and to the store, while the button saves the merged values
 * through `useSaveNightRule`, which is also given `onConfigSet`. The button opens up once the
 * values are complete and differ from the stored ones.
 */
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { shallowEqual, useDispatch } from 'react-redux';
import type { StoredNightRule } from '@/core/records/account';
import { fetchAccountConfig } from '@/features/customers/accounts/state/accountConfig';
import { type NightDrivingKey, setNightDrivingConfig } from '@/features/customers/accounts/state/alertConfig';
import { useSaveNightRule } from '@/features/monitoring/alerts/hooks/useSaveNightRule';
import {
  isComplete,
  NIGHT_FIELDS,
  type NightValues,
  toNightValues,
} from '@/features/monitoring/alerts/list/nightRule';
import { ActionButton } from '@/ui/controls/ActionButton';
import { SearchableSelect } from '@/ui/controls/SearchableSelect';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { FullScreenForm } from './FullScreenForm';

interface NightDrivingAlertProps {
  /** What the account has now. */
  rule?: StoredNightRule | null;
  hasNoAlerts: boolean;
  /** Otherwise the form takes the place of the log, and can't be closed. */
  fullscreenMode: boolean;
  onClose: () => void;
  onConfigSet: () => void;
}

/** Sets when an account's night is, and how long a vehicle may be driven in it. */
export function NightDrivingAlert({
  rule,
  hasNoAlerts,
  fullscreenMode,
  onClose,
  onConfigSet,
}: NightDrivingAlertProps) {
  const dispatch = useDispatch();
  const styles = useStyles();
  const { isSaving, mustWait, save } = useSaveNightRule(onConfigSet);

  // Only what is chosen here: the stored rule may change meanwhile, when an earlier form's save ends.
  const saved = toNightValues(rule);
  // Starts empty and gains a key with the first choice in a field. If 22 and 5 are stored and 23
  // is chosen for the first field, the form holds 23 and 5, and a later change of the stored 5
  // still comes through.
  const [choices, setChoices] = useState<NightValues>({});
  const chosen = { ...saved, ...choices };

  // Asks for the account's configuration when the form is mounted, so the rule passed in may
  // change after the first render.
  useEffect(() => {
    dispatch(fetchAccountConfig());
  }, [dispatch]);

  const choose = (key: NightDrivingKey, value: number) => {
    // Built on the earlier choices rather than on those of this render, so two quick choices in
    // different fields are both kept.
    setChoices((earlier) => ({ ...earlier, [key]: value }));
    dispatch(setNightDrivingConfig({ key, value }));
  };

  // Inside the loop `choices` means a field's options and hides the state of that name. The select
  // works with labels, so the chosen value is looked up among the options, and one that isn't
  // there shows as empty. The button compares field by field: going back to the stored values
  // disables it again.
  const form = (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.panel}>
        {hasNoAlerts && (
          <Typography translatable startCase semiBold size={16} style={styles.centred}>
            no alert found
          </Typography>
        )}
        <Typography role="heading" translatable startCase size={16} style={styles.centred}>
          Set alert for night driving
        </Typography>
        {NIGHT_FIELDS.map(({ key, label, choices, ...texts }) => (
          <View key={key} style={styles.field}>
            <Typography>
              {label} <Typography color="error">*</Typography>
            </Typography>
            <SearchableSelect
              {...texts}
              items={choices}
              value={choices.find(({ value }) => value === chosen[key])?.label ?? ''}
              disabled={isSaving}
              onChangeItem={({ value }) => choose(key, value)}
              containerStyle={styles.select}
            />
          </View>
        ))}
      </View>
      <ActionButton
        label="Set Alert"
        loading={mustWait}
        disabled={!isComplete(chosen) || shallowEqual(chosen, saved)}
        onPress={() => save(chosen)}
      />
    </ScrollView>
  );
  // `onClose` is used in the full-screen case alone, as the plain page has no bar to close it
  // with.
  return fullscreenMode ? <FullScreenForm onClose={onClose}>{form}</FullScreenForm> : form;
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.white },
  content: { gap: 16, padding: 15 },
  panel: { gap: 14, padding: 16, borderRadius: 10, backgroundColor: colors.greySearchColor },
  centred: { textAlign: 'center' },
  field: { gap: 6 },
  select: { backgroundColor: colors.white },
}));
