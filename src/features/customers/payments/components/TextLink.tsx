import { StyleSheet } from 'react-native';
import type { TypographyProps } from '@/ui/text/Typography';
import { Typography } from '@/ui/text/Typography';

/** An underlined link, alone or inside a sentence. */
export const TextLink = ({
  text,
  ...props
}: Pick<TypographyProps, 'size' | 'onPress'> & { text: string }) => (
  <Typography role="link" color="primary" {...props} style={styles.link}>
    {text}
  </Typography>
);

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
