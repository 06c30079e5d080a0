import { Fragment, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';

interface ExpandableListProps<Item> {
  data?: readonly Item[];
  renderItem: (row: { item: Item; index: number }) => ReactNode;
  /** Of the button that shows all rows. */
  customExpandedButtonText?: string;
  /** Of the button that folds them back. */
  customCollapsedButtonText?: string;
  collapsedListSize?: number;
}

/** The first few rows, and a button for the rest. It scrolls with its page, where a virtualised list would save nothing. */
export function ExpandableList<Item>({
  data = [],
  renderItem,
  customExpandedButtonText,
  customCollapsedButtonText,
  collapsedListSize = 3,
}: ExpandableListProps<Item>) {
  const { t } = useTranslation();
  const [isExpanded, setExpanded] = useState(false);
  return (
    <View>
      {(isExpanded ? data : data.slice(0, collapsedListSize)).map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows need have no ids
        <Fragment key={index}>{renderItem({ item, index })}</Fragment>
      ))}
      {data.length > collapsedListSize && (
        <Button mode="text" labelStyle={styles.label} onPress={() => setExpanded(!isExpanded)}>
          {isExpanded ? customCollapsedButtonText || t('collapse') : customExpandedButtonText || t('expand')}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ label: { fontSize: 15 } });
