/*
 * Offers the dealers through the shared ListSearch, with its own row, empty state and hidden
 * opener. The search is opened through its ref as soon as it is mounted. Typed text is compared
 * with the zones first, and a match turns the search for a name into one for a zone id. A chosen
 * row informs the owner and then sets the filter of the search.
 */
import { useEffect, useRef } from 'react';
import { TouchableRipple } from 'react-native-paper';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import {
  ListSearch,
  type ListSearchHandle,
  type ListSearchItemProps,
} from '@/features/shared/filters/components/ListSearch';
import type { OptionsByFilter } from '@/features/shared/filters/types';
import { useTranslation } from '@/i18n';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { Typography } from '@/ui/text/Typography';
import { findZoneId, getZoneLine } from '../zones';
import { usePickerStyles } from './usePickerStyles';

interface Props {
  onSelectItem: (row: { result: OptionsByFilter['dealer_name'] }) => void;
  /** It has been closed, by a choice too. */
  onUnmount: () => void;
}

/**
 * Takes the place of the button that would open the search, which leaves the ref as the way in.
 */
const NoOpener = () => null;
const NoDealer = () => (
  <EmptyStateInfographic
    type="search"
    title="No dealer found"
    subtitle=" "
    titleProps={{ toTitleCase: true }}
  />
);

function DealerRow({ result, onSelectItem, setSearchFilter }: ListSearchItemProps<'dealer_name'>) {
  const styles = usePickerStyles();
  const choose = () => {
    // The owner hears of the choice before the search changes its own filter.
    onSelectItem?.(result);
    setSearchFilter(result);
  };
  return (
    <TouchableRipple accessibilityRole="button" style={styles.row} onPress={choose}>
      <Typography semiBold size={16}>
        {result.display_name}
        <Typography size={13} color="muted_text">{`\n${getZoneLine(result)}`}</Typography>
      </Typography>
    </TouchableRipple>
  );
}

/** Finds a dealer or service centre by its name or its zone. Open from the moment it is drawn. */
export function AccountListModal({ onSelectItem, onUnmount }: Props) {
  const { t } = useTranslation();
  const search = useRef<ListSearchHandle>(null);
  const groups = useStateAtPath('group.hashedGroups');
  // React has filled the ref by the time this runs. With no dependencies it runs once, so a later
  // render doesn't open the search again.
  useEffect(() => {
    search.current?.openSearchModal();
    search.current?.onChangeTextHandler('');
  }, []);

  return (
    <ListSearch
      ref={search}
      searchFilter="dealer_name"
      searchPlaceholder={t('Search Dealer for map view')}
      textInputProps={{ maxLength: 50 }}
      AnchorElement={NoOpener}
      ListItemComponent={DealerRow}
      ListEmptyComponent={NoDealer}
      preSearchCallback={({ searchStr }) => {
        // Until the groups are loaded no zone can match and the text is searched as typed. When
        // one does, the text is emptied, so that the zone's name isn't looked for as a dealer's
        // name too.
        const zoneId = findZoneId(Object.values(groups ?? {}), searchStr);
        return zoneId ? { searchStr: '', searchOptions: { zoneIds: [zoneId] } } : { searchStr };
      }}
      onSelectItem={(result) => onSelectItem({ result })}
      onPressBack={onUnmount}
    />
  );
}
