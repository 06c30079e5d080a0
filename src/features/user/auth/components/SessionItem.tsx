/*
 * Draws one row of the session list: device, last update time, place and IP address, with a button
 * that hands the session's id to the caller. Nothing is ended here; the parent decides what
 * follows the press.
 */
import { format } from 'date-fns';
import { View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { toDate } from '@/ui/dates/standardDates';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import type { ActiveSessionRecord } from '../types';

interface Props {
  sessionDetails: ActiveSessionRecord;
  onLogOut: (id: string) => void;
}

/**
 * Gives an empty string when toDate yields no date, so the line stays but is blank. A time of
 * 14:07 on 5 March 2024 reads "05-Mar-2024, 02:07 PM".
 */
function formatTime(time: ActiveSessionRecord['__lastupdatetime']): string {
  const date = toDate(time);
  return date ? format(date, 'dd-MMM-yyyy, hh:mm a') : '';
}

/** One place where the person is signed in. */
export function SessionItem({ sessionDetails, onLogOut }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { id, __lastupdatetime, ip_info, is_current_session } = sessionDetails;
  // Falls back to an empty string because the value is both drawn as text and translated for the
  // button's label. That label adds the device to "log out", so a screen reader can tell the rows
  // apart.
  const device_type = sessionDetails.device_type ?? '';
  // A session without ip_info yields three undefined values, and the lines for them are left out.
  // The place needs both city and region; with one missing, neither is shown.
  const { ip, city, region } = ip_info ?? {};
  return (
    <View style={styles.row}>
      <View style={styles.details}>
        <View style={styles.title}>
          <Typography translatable toTitleCase semiBold size={16}>
            {device_type}
          </Typography>
          {is_current_session ? (
            <Typography translatable toTitleCase size={11} color="moving">
              current session
            </Typography>
          ) : null}
        </View>
        <Typography size={14}>{formatTime(__lastupdatetime)}</Typography>
        {city && region ? <Typography size={14}>{`${city},${region}`}</Typography> : null}
        {ip ? (
          <Typography size={13} color="superDarkGrey">
            {ip}
          </Typography>
        ) : null}
      </View>
      <Button
        mode="contained"
        uppercase={false}
        accessibilityLabel={`${t('log out')} ${t(device_type)}`}
        style={styles.button}
        onPress={() => onLogOut(id)}
      >
        {t('log out')}
      </Button>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: colors.border_color,
  },
  details: { flex: 1, gap: 3 },
  title: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  button: { borderRadius: 8, boxShadow: 'none' },
}));
