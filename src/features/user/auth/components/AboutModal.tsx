import { format } from 'date-fns';
import { memo, useState } from 'react';
import { View } from 'react-native';
import { buildConfig } from '@/core/env/buildConfig';
import { getRunningUpdate } from '@/platform/updates';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { LEGAL_DOCUMENTS } from '../legalDocuments';
import { LinkText } from './LinkText';

/** The app's version and its legal documents. */
export const AboutModal = memo(function AboutModal() {
  const styles = useStyles();
  const [{ updateId, createdAt }] = useState(getRunningUpdate);
  const facts = [
    ['version', `${buildConfig.VERSION_NAME}.${buildConfig.VERSION_CODE}`],
    ['bundle version', updateId],
    ['updated on', createdAt && format(createdAt, 'dd/MM/yyyy HH:mm aa')],
  ] as const;

  return (
    <View style={styles.panel}>
      {facts.map(([label, value]) =>
        value ? (
          <View key={label}>
            <Typography translatable capitalize color="muted_text" size={13}>
              {label}
            </Typography>
            <Typography semiBold size={16}>
              {value}
            </Typography>
          </View>
        ) : null,
      )}
      <View style={styles.links}>
        {LEGAL_DOCUMENTS.map(({ label, url }) => (
          <LinkText label={label} key={label} url={url} translatable capitalize size={15} />
        ))}
      </View>
      <View style={styles.footer}>
        <Typography translatable startCase color="muted_text" size={12}>
          poweredbytext
        </Typography>
        <Typography color="muted_text" size={12}>{` ™ ${new Date().getFullYear()}`}</Typography>
      </View>
    </View>
  );
});

const useStyles = makeThemedStyles(({ colors }) => ({
  panel: {
    gap: 14,
    padding: 20,
    borderRadius: 14,
    backgroundColor: colors.background,
    boxShadow: '0 4px 24px rgba(0, 0, 0, 0.2)',
  },
  links: { gap: 12 },
  footer: { flexDirection: 'row' },
}));
