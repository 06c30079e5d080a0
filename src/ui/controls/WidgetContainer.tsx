import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface WidgetContainerProps {
  children: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The framed card around a widget, or around a panel built like one. */
export function WidgetContainer({ children, containerStyle, testID }: WidgetContainerProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={[styles.paper, containerStyle]}>
      {children}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  paper: {
    margin: 15,
    marginBottom: 10,
    padding: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.border_color,
    backgroundColor: colors.background,
  },
}));
