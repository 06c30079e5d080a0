import { openUrl } from '@/platform/urls';
import { Typography, type TypographyProps } from '@/ui/text/Typography';

interface Props extends Omit<TypographyProps, 'children'> {
  label: string;
  url: string;
}

/** A text that opens an address; a phone that can't open it stays as it is. */
export function LinkText({ label, url, ...text }: Props) {
  return (
    <Typography
      accessibilityRole="link"
      color="primary"
      {...text}
      onPress={() => openUrl(url).catch(() => {})}
    >
      {label}
    </Typography>
  );
}
