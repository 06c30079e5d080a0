import type { ReactNode, RefCallback } from 'react';
import { type ScrollViewInstance, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardScrollView, KeyboardStickyView } from '@/platform/keyboard';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useHeldFields } from './useHeldFields';

interface Props {
  children: ReactNode;
  /** What sends the form; it stays in reach above the keyboard. */
  action: ReactNode;
  scrollRef?: RefCallback<ScrollViewInstance>;
  /** While this is true, the fields take no input. */
  isSending?: boolean;
}

const ACTION_HEIGHT = 80;

/** A screen whose fields scroll and whose action stands at the bottom. */
export function FormPage({ children, action, scrollRef, isSending = false }: Props) {
  const { bottom } = useSafeAreaInsets();
  const styles = useStyles();
  const heldStyle = useHeldFields(isSending);
  return (
    <View style={styles.page}>
      <KeyboardScrollView
        ref={scrollRef}
        keyboardShouldPersistTaps="handled"
        bottomOffset={ACTION_HEIGHT + 24}
        style={styles.fields}
        contentContainerStyle={[styles.content, heldStyle]}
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
  action: {
    height: ACTION_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: colors.background,
  },
}));
