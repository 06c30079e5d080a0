import { StyleSheet } from 'react-native';
import { buildConfig } from '@/core/env/buildConfig';
import { Typography, type TypographyProps } from '@/ui/text/Typography';

/** Says in the partners' builds who made the app. */
export function CreditsText({ style }: Pick<TypographyProps, 'style'>) {
  if (!buildConfig.THIRD_PARTY) return null;
  return (
    <Typography translate size={12} style={[styles.text, style]}>
      poweredbytext
    </Typography>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
