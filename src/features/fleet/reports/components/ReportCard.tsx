import type { ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface ReportCardProps {
  onPress?: () => void;
  /** A button of its own, which lies over the card and places itself. */
  action?: ReactNode;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The flat white card that all reports are made of. */
export function ReportCard({ onPress, action, testID, style, children }: ReportCardProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={[styles.card, style]}>
      {onPress ? (
        <Pressable role="button" android_ripple={styles.ripple} onPress={onPress} style={styles.content}>
          {children}
        </Pressable>
      ) : (
        <View style={styles.content}>{children}</View>
      )}
      {action}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    marginTop: 10,
    marginHorizontal: 12,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  content: { gap: 10, padding: 12 },
  ripple: { color: colors.border },
}));
