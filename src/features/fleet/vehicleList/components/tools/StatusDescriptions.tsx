/*
 * Renders the dialog that explains vehicle states, as sections of rows with a coloured name on the
 * left and its meaning on the right. The title stays above and the contact links below, and only
 * the sections between them scroll. It has no state: the caller brings the sections and handles
 * closing.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';
import type { StatusDescription, StatusSection } from '@/features/fleet/vehicleList/statusDescriptions';
import {
  CommandCenterEmail,
  CustomerSupportCallButton,
} from '@/features/shared/support/components/SupportLinks';
import { useTranslation } from '@/i18n';
import { ClosableTitle } from '@/ui/controls/ClosableTitle';
import { Title } from '@/ui/controls/Title';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { HelpIllustration } from './HelpIllustration';

/**
 * `color` is the name of a theme colour, not a colour value. Typography takes the name as it is,
 * while the pill must look it up in `colors` before thinning it to 0.2. The second paragraph is
 * optional and leaves no gap when absent.
 */
function StatusRow({ title, body, body2, color }: StatusDescription) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.name}>
        <View style={[styles.pill, { backgroundColor: hexToRgbA(colors[color], 0.2) }]}>
          <Typography translatable toUpper semiBold size={15} color={color} style={styles.centred}>
            {title}
          </Typography>
        </View>
      </View>
      <View style={styles.meaning}>
        <Typography translate>{body}</Typography>
        {body2 ? <Typography translate>{body2}</Typography> : null}
      </View>
    </View>
  );
}

interface StatusDescriptionsProps {
  title: string;
  /**
   * Titles serve as React keys, so they must be unique among the sections, and among the rows
   * within one section.
   */
  sections: readonly StatusSection[];
  onClose: () => void;
}

/** What each state means, and whom to ask about it. */
export function StatusDescriptions({ title, sections, onClose }: StatusDescriptionsProps) {
  const { t } = useTranslation();
  // The hook follows rotation and resizing. In a window 800 high the dialog may grow to 680, after
  // which the ScrollView shrinks and scrolls, so the contact links stay in view.
  const { height } = useWindowDimensions();
  const styles = useStyles();
  return (
    <View style={[styles.dialog, { maxHeight: height * 0.85 }]}>
      <ClosableTitle title={t(title)} onClose={onClose} style={styles.title} />
      <ScrollView contentContainerStyle={styles.sections}>
        {sections.map((section) => (
          <View key={section.title}>
            <Title translate>{section.title}</Title>
            {section.item.map((description) => (
              <StatusRow key={description.title} {...description} />
            ))}
          </View>
        ))}
      </ScrollView>
      <View style={styles.contact}>
        <HelpIllustration />
        <Typography translatable capitalize semiBold size={13} style={styles.contactText}>
          if_you_have_query_text
        </Typography>
      </View>
      <View style={styles.links}>
        <CustomerSupportCallButton />
        <CommandCenterEmail />
      </View>
    </View>
  );
}

/**
 * The 2 to 3 split of `name` and `meaning` keeps the columns aligned across rows whatever their
 * text. A row 312 wide leaves 300 after the gap, which gives 120 and 180. The dialog's `overflow`
 * clips its content to the rounded corners.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  dialog: { borderRadius: 14, overflow: 'hidden', backgroundColor: colors.background },
  title: { marginTop: 8, marginRight: 6, marginBottom: 4, marginLeft: 16 },
  sections: { gap: 20, paddingHorizontal: 16, paddingTop: 4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: colors.border_color,
  },
  name: { flex: 2 },
  meaning: { flex: 3 },
  pill: { paddingVertical: 5, paddingHorizontal: 4, borderRadius: 15 },
  centred: { textAlign: 'center' },
  contact: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    marginHorizontal: 16,
    padding: 10,
    borderRadius: 10,
    backgroundColor: hexToRgbA(colors.parked, 0.15),
  },
  contactText: { flex: 1 },
  links: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 4 },
}));
