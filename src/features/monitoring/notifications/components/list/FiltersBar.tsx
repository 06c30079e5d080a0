/*
 * Draws a scrolling row of chips, one for each alert type enabled in the user's configuration and
 * one in front that stands for no restriction. The chosen types live in the filter state and not
 * in this component: a press dispatches a new choice, and the chips are marked from what
 * useFilterValues then returns. Several types can be chosen at once, and an empty choice is stored
 * as null.
 */
import { Pressable, ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { AlertInfo } from '@/core/constants/alerts';
import { isE2eTestRun } from '@/core/env/variants';
import type { UserRecord } from '@/core/records/user';
import { useFilterValues } from '@/features/shared/filters/hooks/useFilterValues';
import { setFilterAlertsValue, setFilterValue } from '@/features/shared/filters/state/filters';
import type { FilterOption } from '@/features/shared/filters/types';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

type Chip = FilterOption<string>;

/**
 * Chips are compared with this very object, not with its value, so getChips must put this constant
 * in the row and never a copy of it.
 */
const ALL: Chip = { value: 'all', label: 'All' };

/** A tool that drives the app finds the same chips whatever its user has enabled. */
const AUTOMATED_RUN_TYPES = ['dtc', 'fuel_bhara', 'fuel_chori', 'geofence', 'speeding'];

/**
 * A user who isn't there yet, or has no alert preferences, gets the first chip alone.
 */
function getChips(user: UserRecord | null | undefined): Chip[] {
  const preferences = user?.notification_config?.alert ?? {};
  const types = isE2eTestRun
    ? AUTOMATED_RUN_TYPES
    : Object.keys(preferences).filter((type) => preferences[type]?.is_enabled);
  // A type without an entry in AlertInfo is labelled with its own name, so that it still gets a
  // chip: "some_type" would read "some type".
  return [
    ALL,
    ...types.map((value) => ({ value, label: AlertInfo[value]?.label ?? value.replace('_', ' ') })),
  ];
}

/** Narrows the list to some of the alert types that the user gets. */
export function FiltersBar() {
  const dispatch = useDispatch();
  const analytics = useMixpanel();
  const styles = useStyles();
  const chips = getChips(useUserInConfig());
  const chosen = useFilterValues(['alertTypes']).alertTypes ?? [];
  // The first chip counts as selected exactly when nothing is chosen. The others are matched by
  // value, since the stored options need not be the same objects as the chips of this render.
  const isSelected = (chip: Chip) =>
    chip === ALL ? chosen.length === 0 : chosen.some(({ value }) => value === chip.value);

  const press = (chip: Chip) => {
    const { value, label } = chip;
    analytics?.track(`AppV2: Notifications Select Chip - ${label}`);
    // This second event is sent only when the press turns a chip on, while the one above is sent
    // for every press.
    if (!isSelected(chip)) {
      analytics?.track(`AppV2: Notification Screen - Tab ${label} is selected`, { alertType: label });
    }
    // Pressing a chosen chip takes it out, pressing another adds it at the end. With dtc and
    // speeding chosen, a press on dtc leaves speeding; a press on speeding then leaves an empty
    // list, which is stored as null below and so selects the first chip again.
    const toggled = isSelected(chip) ? chosen.filter((other) => other.value !== value) : [...chosen, chip];
    dispatch(setFilterAlertsValue('alerts', chip === ALL ? null : value));
    dispatch(setFilterValue('alertTypes', chip === ALL || toggled.length === 0 ? null : toggled));
  };

  return (
    <View style={styles.bar}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {chips.map((chip) => (
          <Pressable
            key={chip.value}
            role="checkbox"
            aria-checked={isSelected(chip)}
            hitSlop={6}
            onPress={() => press(chip)}
            style={[styles.chip, isSelected(chip) && styles.selected]}
          >
            <Typography
              translatable
              lowerBeforeTranslate
              toUpper
              semiBold
              size={13}
              color={isSelected(chip) ? 'primary' : 'lightBlack'}
            >
              {chip.label.replace('Vehicle Maybe Late', 'Vehicle May Be Late')}
            </Typography>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: { backgroundColor: colors.background },
  row: { gap: 8, paddingHorizontal: 15, paddingVertical: 10 },
  chip: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.border,
  },
  selected: { borderColor: 'transparent', backgroundColor: hexToRgbA(colors.primary, 0.2) },
}));
