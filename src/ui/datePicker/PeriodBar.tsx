/*
 * Draws a bar that shows a period and lets the user choose another one. The period itself and the
 * calendar button run the same callback, and the caller's own buttons follow them. The button is
 * exported so that such extra buttons can look the same, and the date format so that a date in the
 * period doesn't wrap in its middle.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton, TouchableRipple } from 'react-native-paper';
import { useTranslation } from '@/i18n';
import { getStandardDateFormat } from '@/ui/dates/standardDates';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Where a period takes two lines, it breaks between its ends. */
export const UNBROKEN_DATE = getStandardDateFormat().replaceAll(' ', '\u00a0');

interface Props {
  /**
   * Lands on the pressable period, not on the calendar button.
   */
  testID: string;
  period: ReactNode;
  onChoosePeriod: () => void;
  /** Further buttons, after the calendar. */
  children: ReactNode;
}

/** The bar below a list, with the list's period. */
export function PeriodBar({ testID, period, onChoosePeriod, children }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      <TouchableRipple role="button" testID={testID} onPress={onChoosePeriod} style={styles.period}>
        {period}
      </TouchableRipple>
      <PeriodBarButton icon="calendar" label={t('Select Date')} onPress={onChoosePeriod} />
      {children}
    </View>
  );
}

/**
 * The label is for screen readers only, as the button shows nothing but its icon.
 */
export function PeriodBarButton({
  icon,
  label,
  onPress,
}: {
  icon: string;
  label: string;
  onPress: () => void;
}) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  return (
    <IconButton
      icon={icon}
      iconColor={colors.primary}
      accessibilityLabel={label}
      onPress={onPress}
      style={styles.icon}
    />
  );
}

/**
 * The period takes the width that the buttons leave. A radius of 22 on 44 by 44 makes the button
 * round.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 4,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.border,
    backgroundColor: colors.white,
  },
  period: { flex: 1, minHeight: 56, justifyContent: 'center', paddingLeft: 15 },
  icon: { width: 44, height: 44, margin: 0, borderRadius: 22 },
}));
