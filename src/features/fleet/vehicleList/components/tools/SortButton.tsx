/*
 * Offers a choice of sorting method behind an icon. The chosen method lives in the sort context,
 * so other readers of that context see the change, while only the dialog's visibility is kept
 * here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconButton } from 'react-native-paper';
import { useTranslation } from '@/i18n';
import { Later } from '@/ui/controls/Later';
import { RadioButtonModal } from '@/ui/controls/RadioButtonModal';
import { startCase } from '@/ui/text/textCase';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useSortContext } from '../SortContext';

/**
 * The labels and the tooltip are translation keys, and `value` is what gets stored in the context
 * as the sorting method.
 */
const SORT_OPTIONS = [
  { label: 'vehicle health', value: 'health' },
  {
    label: 'duration in current state',
    value: 'last_state_time',
    tooltip: 'duration_in_current_state_tooltip',
  },
] as const;

export function SortButton() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  // May be missing, hence the optional calls below: no option is then marked, and picking one
  // changes nothing.
  const sort = useSortContext();
  const [isVisible, setVisible] = useState(false);
  const title = startCase(t('sort by'));

  return (
    <>
      <IconButton
        icon="sort-variant"
        iconColor={colors.primary}
        accessibilityLabel={title}
        onPress={() => setVisible(true)}
        style={styles.button}
      />
      <Later>
        {() => (
          <RadioButtonModal
            visible={isVisible}
            setVisible={setVisible}
            title={title}
            options={SORT_OPTIONS}
            value={sort?.currentSortingMethod}
            onSelectOption={(method) => sort?.setCurrentSortingMethod(method)}
          />
        )}
      </Later>
    </>
  );
}

const styles = StyleSheet.create({ button: { margin: 0 } });
