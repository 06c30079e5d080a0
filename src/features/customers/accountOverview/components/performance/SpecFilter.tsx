/*
 * Offers the specifications of the account's vehicles in a searchable list and reports the chosen
 * one to its parent. The Widget gets the config and filters of the list, and useWidgetData reads
 * the answer by the same widgetId. The label is kept here for display, while the id goes up
 * through onChangeSpec.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { getShowableString } from '@/core/format/text';
import {
  getSpecsListConfig,
  type SpecInUse,
  specWidgetId,
} from '@/features/customers/accountOverview/queries/performance';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import { useWidgetKey } from '@/features/shared/widgets/hooks/useWidgetKey';
import type { WidgetResult } from '@/features/shared/widgets/types';
import { SearchableSelect } from '@/ui/controls/SearchableSelect';
import { Typography } from '@/ui/text/Typography';

/**
 * The model is there, as the query asks for rows that have one; the manufacturer may be missing.
 */
const toOption = ({ specId, manufacturer, model }: SpecInUse) => ({
  label: `${getShowableString(manufacturer) ?? ''} ${model}`,
  value: specId,
  id: specId,
});

/** Narrows one card to a specification. All selectors share one list, and each has its own choice. */
export function SpecFilter({ onChangeSpec }: { onChangeSpec: (specId: string | null) => void }) {
  // The list follows the account and no period, so it also offers specifications without trips in
  // the period on show.
  const currentAccountId = useCurrentAccountIdInConfig();
  const answer = useWidgetData<WidgetResult<SpecInUse>>({ widgetId: specWidgetId });
  // Once there is an answer, a later fetch no longer marks the list as loading.
  const isFetching = useWidgetKey(specWidgetId, 'fetchingData');
  const [label, setLabel] = useState('');

  // Called without an option it clears: the label becomes empty, which also hides the Clear
  // button, and the parent gets null.
  const choose = (option?: ReturnType<typeof toOption>) => {
    setLabel(option?.label ?? '');
    onChangeSpec(option?.value ?? null);
  };

  return (
    <View style={styles.place}>
      <Widget config={getSpecsListConfig(currentAccountId)} filters={{ currentAccountId }}>
        <View style={styles.row}>
          <SearchableSelect
            items={answer?.output?.map(toOption)}
            loading={isFetching && !answer}
            value={label}
            placeholder="Select Spec"
            containerStyle={styles.selector}
            onChangeItem={choose}
          />
          {label ? (
            <Pressable role="button" hitSlop={12} onPress={() => choose()}>
              <Typography semiBold color="primary">
                Clear
              </Typography>
            </Pressable>
          ) : null}
        </View>
      </Widget>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginVertical: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  selector: { width: '55%' },
});
