import { type ReactNode, useEffect } from 'react';
import { Keyboard, Pressable, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { AppBar } from './AppBar';
import { BarButton } from './BarButton';
import { shieldFromSecondTap } from './secondTap';

interface Props {
  /** Shown as given. */
  title: string;
  /** One unless given. */
  titleLines?: number;
  onClose: () => void;
  children: ReactNode;
}

/** A small form inside a `CustomModal`. A tap beside its fields puts the keyboard away. */
export function DialogCard({ title, titleLines, onClose, children }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // When the dialog goes on to another question, a double tap on the first "yes" must not answer that too.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the title tells one question from the next
  useEffect(shieldFromSecondTap, [title]);
  return (
    <View style={styles.card}>
      {/* Under the content, not around it: a browser would take a tap into a field for one of its own. */}
      <Pressable aria-hidden focusable={false} style={styles.ground} onPress={Keyboard.dismiss} />
      <AppBar
        title={title}
        numberOfLines={titleLines}
        end={<BarButton icon="close" label={t('close')} onPress={onClose} />}
        style={[styles.bar, titleLines !== undefined && styles.roomyBar]}
      />
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    flexShrink: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 420,
    overflow: 'hidden',
    borderRadius: 14,
    backgroundColor: colors.background,
  },
  ground: { position: 'absolute', inset: 0 },
  bar: { borderBottomWidth: 0 },
  roomyBar: { paddingVertical: 10 },
  content: { flexShrink: 1, gap: 10, paddingHorizontal: 16, paddingBottom: 16, pointerEvents: 'box-none' },
}));
