/*
 * Shows a modal page with a search bar above a list of vehicles, and reports a pressed one by its
 * id. Typed text takes one of two paths: with `onChangeText` it goes straight to the caller,
 * otherwise it becomes, after a short delay, the `filter` that cuts the list down. Closing takes
 * two steps, as `hide` starts the fade and `onUnmount` follows it. A choice doesn't hide the
 * modal, so the caller has to unmount it then.
 */
import { type ReactElement, type ReactNode, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import { useTranslation } from '@/i18n';
import { CustomModal } from '@/ui/controls/CustomModal';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { SearchBar } from './SearchBar';
import { usePickerStyles } from './usePickerStyles';

/**
 * Milliseconds without a keystroke before the list is filtered, so that a quick run of letters
 * goes through the fleet once.
 */
const FILTER_DELAY = 100;

/** Vehicles whose subscription rests can't be opened. */
const CHIPS: ReadonlyMap<unknown, string> = new Map([
  ['inactive', 'Safe Custody'],
  ['suspended', 'Suspended'],
]);

function VehicleRow({ vehicle, onPress }: { vehicle?: ReceivedVehicle; onPress: () => void }) {
  const styles = usePickerStyles();
  // An id without a record or a plate draws nothing, though it still counts as an item of the
  // list.
  if (!vehicle?.tag) return null;
  // A status outside the map gives undefined, hence no chip and a row that can be pressed. An
  // `inactive` one is greyed, disabled and marked "Safe Custody".
  const chip = CHIPS.get(vehicle.subscription?.status);
  return (
    <TouchableRipple accessibilityRole="button" disabled={Boolean(chip)} style={styles.row} onPress={onPress}>
      <View style={styles.line}>
        <Typography size={16} color={chip ? 'muted_text' : 'text'}>
          {vehicle.tag}
        </Typography>
        {chip ? (
          <Typography semiBold toUpper size={11} color="lightBlack" style={styles.chip}>
            {chip}
          </Typography>
        ) : null}
      </View>
    </TouchableRipple>
  );
}

interface Props {
  allVehicles: readonly string[];
  hashedVehicles: Readonly<Record<string, ReceivedVehicle | undefined>>;
  onSelectItem: (vehicleId: string) => void;
  /** It has been closed without a choice, and has faded out. */
  onUnmount: () => void;
  noteComponent?: ReactNode;
  /** For a caller that searches by itself: the picker then lists `allVehicles` as they come. */
  onChangeText?: (text: string) => void;
  loading?: boolean;
  /** There are no vehicles because their request has failed. */
  hasFailed?: boolean;
  /** Repeats that request; a caller's own search when absent. */
  onTryAgain?: () => void;
  /**
   * Replaces the plate row altogether. `onSelectItem` is called by the default row alone, so a
   * caller with its own rows handles their presses.
   */
  renderItem?: (row: { item: string }) => ReactElement | null;
}

/** Finds a vehicle by its plate. */
export function VehicleListModal({
  allVehicles,
  hashedVehicles,
  onSelectItem,
  onUnmount,
  noteComponent,
  onChangeText,
  loading = false,
  hasFailed = false,
  onTryAgain,
  renderItem,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = usePickerStyles();
  const insets = useSafeAreaInsets();
  // Mounting the picker opens it. To close, it must stay mounted with this set to false until the
  // fade is over.
  const [isVisible, setVisible] = useState(true);
  const hide = () => setVisible(false);
  const [filter, setFilter] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  // The text as typed, kept beside the lower-cased `filter` so that a retry can send it through
  // `search` again.
  const [text, setText] = useState('');
  const search = (typed: string) => {
    setText(typed);
    // Goes out on each change without the delay. `filter` stays empty on this path, so the list
    // isn't cut down a second time.
    if (onChangeText) return onChangeText(typed);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setFilter(typed.toLowerCase()), FILTER_DELAY);
  };
  // Matches any part of the plate in either case: "h12a" finds "MH12AB1234". `filter` was
  // lower-cased when it was set, so only the plate is converted here. A missing plate becomes an
  // empty string, which no filter in use matches.
  const isFound = (id: string) =>
    String(hashedVehicles[id]?.tag ?? '')
      .toLowerCase()
      .includes(filter);
  const renderPlate = ({ item }: { item: string }) => (
    <VehicleRow vehicle={hashedVehicles[item]} onPress={() => onSelectItem(item)} />
  );

  return (
    <CustomModal
      isVisible={isVisible}
      animation="fadeUp"
      style={styles.modal}
      onBackButtonPress={hide}
      onHidden={onUnmount}
    >
      <View
        style={[
          styles.page,
          {
            paddingTop: insets.top,
            paddingBottom: insets.bottom,
            paddingLeft: insets.left,
            paddingRight: insets.right,
          },
        ]}
      >
        <SearchBar placeholder={t('search vehicle')} onChangeText={search} onPressBack={hide} />
        {noteComponent ? <View style={styles.note}>{noteComponent}</View> : null}
        {loading ? (
          <ActivityIndicator size="large" color={colors.primary} style={styles.fill} />
        ) : (
          <ListWithPlaceholder
            data={filter ? allVehicles.filter(isFound) : allVehicles}
            keyExtractor={(id) => id}
            renderItem={renderItem ?? renderPlate}
            initialNumToRender={20}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.rows}
            ListEmptyComponent={
              <EmptyStateInfographic
                hasFailed={hasFailed}
                type="vehicles"
                title="No vehicle found"
                subtitle=" "
                titleProps={{ toTitleCase: true }}
                onTryAgain={hasFailed ? (onTryAgain ?? (() => search(text))) : undefined}
              />
            }
          />
        )}
      </View>
    </CustomModal>
  );
}
