import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { useLogsDevice } from '@/features/monitoring/devices/hooks/useLogsDevice';
import type { RawLogRecord } from '@/features/monitoring/devices/types';
import { useTranslation } from '@/i18n';
import { MONOSPACE_FONT } from '@/platform/monospaceFont';
import { getStandardDateString } from '@/ui/dates/standardDates';
import { DRAWING_AHEAD, ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface LogsListProps {
  logsList?: readonly RawLogRecord[];
  /** Shown in place of the messages. */
  standIn?: ReactElement;
  scrollingHeader?: ReactElement;
  fullScreenVisible: boolean;
  setFullScreenVisible: (isVisible: boolean) => void;
}

const lineOf = ({ t, top, m }: RawLogRecord, imei = '') =>
  `${t ? getStandardDateString(t) : ''} ${imei} (${top ?? ''}): ${m ?? ''}`;

/** Several messages may share one instant. */
const keyOf = ({ t }: RawLogRecord, index: number) => `log-${t}-${index}`;

export function LogsList({
  logsList,
  standIn,
  scrollingHeader,
  fullScreenVisible,
  setFullScreenVisible,
}: LogsListProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { imei } = useLogsDevice();
  const titleBar = (
    <View style={styles.header}>
      <Typography semiBold size={18}>
        Logs
      </Typography>
      <IconButton
        icon={fullScreenVisible ? 'arrow-collapse' : 'arrow-expand'}
        size={18}
        iconColor={colors.primary}
        accessibilityLabel={t(fullScreenVisible ? 'Leave full screen' : 'Full screen')}
        onPress={() => setFullScreenVisible(!fullScreenVisible)}
        style={[styles.button, { borderColor: colors.primary }]}
      />
    </View>
  );
  return (
    <View testID={fullScreenVisible ? 'raw-logs-full-screen' : 'raw-logs'} style={styles.area}>
      {!scrollingHeader && titleBar}
      <ListWithPlaceholder
        data={standIn ? [] : logsList}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <Typography testID="raw-log" selectable size={12} style={styles.line}>
            {lineOf(item, imei)}
          </Typography>
        )}
        {...DRAWING_AHEAD}
        // A screen holds that many messages.
        maxToRenderPerBatch={15}
        ListHeaderComponent={
          scrollingHeader && (
            <>
              {scrollingHeader}
              {!standIn && titleBar}
            </>
          )
        }
        ListEmptyComponent={standIn}
        ListFooterComponent={fullScreenVisible || standIn ? undefined : <View style={styles.footer} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
  button: { width: 36, height: 32, marginHorizontal: 0, borderWidth: 1, borderRadius: 5 },
  line: { fontFamily: MONOSPACE_FONT, paddingHorizontal: 12, paddingBottom: 10 },
  footer: { height: 450 },
});
