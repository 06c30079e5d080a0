/*
 * Draws a widget's heading: title and subtitle on the left, and a "Live" chip where asked for. The
 * title is put in lower case before it goes to translation, so its key has to exist in that form.
 */
import { View } from 'react-native';
import { Title } from '@/ui/controls/Title';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import type { TitleConfig } from '../types';

export function TitleBar({
  title,
  subtitle,
  subtitleBold,
  live,
  showTitle = true,
  showHeader = true,
}: TitleConfig) {
  const styles = useStyles();
  // Without texts and chip the whole bar is left out, so its padding leaves no gap. With
  // `showTitle` false and `live` true the chip stands alone, while `showHeader` false hides both.
  const hasTexts = showTitle && Boolean(title || subtitle);
  if (!showHeader || !(hasTexts || live)) return null;
  return (
    <View style={styles.bar}>
      {hasTexts && (
        <View style={styles.texts}>
          <Title translate>{title?.toLowerCase()}</Title>
          {subtitle ? (
            <Typography translatable capitalize semiBold={subtitleBold} size={13}>
              {subtitle}
            </Typography>
          ) : null}
        </View>
      )}
      {live && (
        <Typography bold size={12} color="good" style={styles.chip}>
          Live
        </Typography>
      )}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    paddingHorizontal: 10,
    paddingTop: 10,
    paddingBottom: 6,
  },
  texts: { flexShrink: 1 },
  chip: { paddingHorizontal: 8, borderWidth: 1, borderRadius: 10, borderColor: colors.good },
}));
