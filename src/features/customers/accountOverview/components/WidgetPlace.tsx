import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ERROR_HEIGHT } from '@/features/shared/widgets/components/Error';
import { useWidgetKey } from '@/features/shared/widgets/hooks/useWidgetKey';

interface Props {
  widgetId?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Around a widget that is lower than its error panel: makes room for the panel, which would hide what follows. */
export function WidgetPlace({ widgetId = '', style, children }: Props) {
  const hasFailed = Boolean(useWidgetKey(widgetId, 'error'));
  return <View style={[style, hasFailed && styles.failed]}>{children}</View>;
}

const styles = StyleSheet.create({ failed: { minHeight: ERROR_HEIGHT } });
