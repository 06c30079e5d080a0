import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export type Progress = 'notStarted' | 'inProgress' | 'success' | 'error';

const MARK_SIZE = 30;
const GAP = 8;
/** Where the text begins. */
export const PROGRESS_INDENT = MARK_SIZE + GAP;

const MARKS = {
  notStarted: { label: 'Not started', icon: 'circle-outline', color: 'muted_text' },
  inProgress: { label: 'In progress', icon: undefined, color: 'primary' },
  success: { label: 'Done', icon: 'checkbox-marked-circle-outline', color: 'good' },
  error: { label: 'Failed', icon: 'close-circle-outline', color: 'error' },
} as const;

export function TextWithProgress({ text, progress = 'notStarted' }: { text: string; progress?: Progress }) {
  const { colors } = useAppTheme();
  const { label, icon, color } = MARKS[progress];
  return (
    <View accessible aria-label={`${text}: ${label}`} style={styles.row}>
      {icon ? (
        <MaterialCommunityIcons name={icon} size={MARK_SIZE} color={colors[color]} />
      ) : (
        <ActivityIndicator size="small" color={colors[color]} style={styles.spinner} />
      )}
      <Typography size={16} style={styles.text}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 5 },
  spinner: { width: MARK_SIZE, height: MARK_SIZE },
  text: { flexShrink: 1, marginHorizontal: GAP },
});
