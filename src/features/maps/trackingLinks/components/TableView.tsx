import Ionicons from '@expo/vector-icons/Ionicons';
import {
  ActivityIndicator,
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  View,
} from 'react-native';
import { useTranslation } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { openUrl } from '@/platform/urls';
import { showSnackbar } from '@/ui/controls/snackbar';
import { Plate } from '@/ui/text/Plate';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import type { TrackingLink } from '../api/liveTrackingUrls';

const ignore = () => {};

/** Each vehicle with its link, to open or to copy. */
export function TableView({ data }: { data: readonly TrackingLink[] }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { height } = useWindowDimensions();
  const styles = useStyles();
  if (data.length === 0) return <ActivityIndicator size="large" color={colors.primary} />;

  const copy = (url: string) =>
    copyText(url).then(() => showSnackbar(withOneCapital(t('link copied to clipboard'))), ignore);
  return (
    <View style={{ maxHeight: height / 2 }}>
      <View style={styles.row}>
        <Typography translatable capitalize semiBold color="muted_text" style={styles.vehicle}>
          vehicle
        </Typography>
        <Typography translate semiBold color="muted_text">
          Link
        </Typography>
      </View>
      <ScrollView>
        {data.map(({ vid, tag, plate, tracking_url: url }) => (
          <View key={vid} style={styles.row}>
            <View style={styles.vehicle}>
              <Plate plate={tag || plate} styles={styles.plate} />
            </View>
            <Typography
              accessibilityRole="link"
              size={13}
              color="link"
              numberOfLines={2}
              style={styles.link}
              onPress={() => openUrl(url).catch(ignore)}
            >
              {url}
            </Typography>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={t('Copy link')}
              hitSlop={12}
              onPress={() => copy(url)}
            >
              <Ionicons name="copy-outline" size={20} color={colors.primary} />
            </TouchableOpacity>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
  },
  vehicle: { width: 112 },
  plate: { fontSize: 15 },
  link: { flex: 1, minWidth: 0, textDecorationLine: 'underline' },
}));
