/*
 * Turns a driver form into labelled rows and draws them below a card with the name and badge
 * number. previewRowsOf makes the rows and PreviewDetails draws whatever rows it is given, so the
 * two can be used apart. Each label serves as the translation key and as the React key of its row.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DriverForm } from '@/features/data/drivers/types';
import { useTranslation } from '@/i18n';
import { getStandardDateString } from '@/ui/dates/standardDates';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { getDriverBloodGroupValue } from '../bloodGroups';

/** Values by label, in their order. */
type PreviewRows = Record<string, string | ReactElement>;

/**
 * The rows appear in the order written here, since JavaScript keeps string keys as inserted; a
 * label that looks like an integer would jump to the front. The blood group is turned from its
 * stored form into its label: 'o+' matches the value 'o+ve' and gives 'O +ve'.
 */
export const previewRowsOf = ({ personalDetails: personal, contactDetails: contact }: DriverForm) => ({
  Age: personal.age,
  'Blood Group': getDriverBloodGroupValue(personal.bloodGroup, true),
  'Driving License': personal.drivingLicenseNumber,
  'Expiry Date': personal.expiryDate ? getStandardDateString(personal.expiryDate, 'date') : '',
  'Badge Number': personal.badgeNumber,
  'Mobile Number': contact.phoneNumber,
  'Emergency Mobile Number': contact.emergencyMobileNumber,
  'Relation with Driver': contact.relationWithDriver,
});

export function PreviewDetails({
  data,
  name,
  badgeNumber,
}: {
  /**
   * An empty string is shown as '--', while an element is drawn as it is.
   */
  data: PreviewRows;
  name: string;
  badgeNumber: string;
}) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Most labels are keys in lower case; the others keep their capitals.
  const translate = (label: string) =>
    t(label.toLowerCase()) === label.toLowerCase() ? t(label) : t(label.toLowerCase());

  return (
    <View testID="driver-preview">
      <View style={styles.card}>
        <Typography semiBold size={20}>
          {name || '--'}
        </Typography>
        <Typography color="muted_text">{badgeNumber}</Typography>
      </View>
      {Object.entries(data).map(([label, value]) => (
        <View key={label} style={styles.row}>
          <Typography semiBold style={styles.half}>
            {translate(label)}
          </Typography>
          <View style={styles.half}>
            {typeof value === 'string' ? <Typography>{value || '--'}</Typography> : value}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Label and value both have flex 1, so they form two equal columns down the rows.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: { gap: 2, padding: 14, borderRadius: 5, backgroundColor: colors.lightBackground },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 13,
    paddingHorizontal: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
  },
  half: { flex: 1 },
}));
