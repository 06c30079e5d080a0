import { type ReactNode, type RefCallback, useEffect } from 'react';
import { Keyboard, type ScrollViewInstance, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardScrollView, KeyboardStickyView } from '@/platform/keyboard';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface Props {
  children: ReactNode;
  /** What sends the form; it stays in reach above the keyboard. */
  action: ReactNode;
  scrollRef?: RefCallback<ScrollViewInstance>;
  /** Holds the fields: what is typed after the values have been sent would be lost. */
  isSending?: boolean;
}

const ACTION_HEIGHT = 80;

/** A screen whose fields scroll and whose action stands at the bottom. */
export function FormPage({ children, action, scrollRef, isSending = false }: Props) {
  const { bottom } = useSafeAreaInsets();
  const styles = useStyles();
  useEffect(() => {
    if (isSending) Keyboard.dismiss();
  }, [isSending]);
  return (
    <View style={styles.page}>
      <KeyboardScrollView
        ref={scrollRef}
        keyboardShouldPersistTaps="handled"
        bottomOffset={ACTION_HEIGHT + 24}
        style={styles.fields}
        contentContainerStyle={[styles.content, isSending && styles.held]}
      >
        {children}
      </KeyboardScrollView>
      <KeyboardStickyView bottomInset={bottom}>
        <View style={styles.action}>{action}</View>
      </KeyboardStickyView>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.background },
  fields: { flex: 1 },
  content: { padding: 16, gap: 20 },
  held: { pointerEvents: 'none' },
  action: {
    height: ACTION_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: colors.background,
  },
}));
