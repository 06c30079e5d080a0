/*
 * Shows the tax rate as text: a `GST_RATE` of 18 would read "18% GST".
 */
import { GST_RATE } from '@/core/format/money';
import { Typography, type TypographyProps } from '@/ui/text/Typography';

export const TaxInfoText = (props: Omit<TypographyProps, 'children'>) => (
  <Typography {...props}>{`${GST_RATE}% GST`}</Typography>
);
