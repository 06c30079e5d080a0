import { Typography } from '@/ui/text/Typography';

interface Props {
  /** Shown as given. */
  children: string;
  numberOfLines?: number;
}

/** The title in an `AppBar`. */
export function BarTitle({ children, numberOfLines = 1 }: Props) {
  return (
    <Typography semiBold size={18} numberOfLines={numberOfLines} accessibilityRole="header">
      {children}
    </Typography>
  );
}
