/*
 * A bordered card with a heading, a row that holds a label and an Edit link, and the owner's
 * content below. It only lays these out: what is shown as the present value and what a press on
 * Edit does both come from outside.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface Props {
  /** Translation keys. */
  title: string;
  label: string;
  onEdit: () => void;
  /**
   * Drawn below the row with the label and the Edit link.
   */
  children: ReactNode;
}

/** One thing that a person can change, with what it is now. */
export function ProfileSection({ title, label, onEdit, children }: Props) {
  // Needed for the accessibility label, which is a plain string; the Typography elements get their
  // keys untranslated.
  const { t } = useTranslation();
  const styles = useStyles();
  // The spoken label joins Edit with the title, because on a page with several sections a bare
  // "Edit" wouldn't tell which one is meant.
  return (
    <View style={styles.section}>
      <Typography translatable startCase semiBold size={18} accessibilityRole="header">
        {title}
      </Typography>
      <View style={styles.row}>
        <Typography translatable startCase size={15} color="superDarkGrey">
          {label}
        </Typography>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${t('Edit')} ${t(title)}`}
          hitSlop={12}
          onPress={onEdit}
        >
          <Typography translate semiBold size={15} color="primary">
            Edit
          </Typography>
        </Pressable>
      </View>
      {children}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  section: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.border_color,
    backgroundColor: colors.background,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4 },
}));
