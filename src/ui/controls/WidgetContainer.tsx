import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { type StyleProp, View, type ViewInstance, type ViewProps, type ViewStyle } from 'react-native';
import { getAtPath } from '@/core/store/path';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface WidgetContainerProps extends Omit<ViewProps, 'style'> {
  children: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

const ContainerRefContext = createContext<{ getWidgetRef: () => ViewInstance | null } | null>(null);

/** The way to the card around the caller, to take its picture for one; null outside any. */
export const useContainerRef = () => useContext(ContainerRefContext);

/** The framed card around a widget, or around a panel built like one. A list of cards alone gets no frame. */
export function WidgetContainer({ children, containerStyle, ...cardProps }: WidgetContainerProps) {
  const styles = useStyles();
  const card = useRef<ViewInstance>(null);
  const [container] = useState(() => ({ getWidgetRef: () => card.current }));
  const isList = getAtPath(children, 'props.config.chartType') === 'component-list';
  return (
    <View {...cardProps} ref={card} collapsable={false} style={[!isList && styles.paper, containerStyle]}>
      <ContainerRefContext value={container}>{children}</ContainerRefContext>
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
