import { getShowableString } from '@/core/format/text';
import { useSpecValue } from '@/core/store/selectors';
import { Typography, type TypographyProps } from '@/ui/text/Typography';

/** Make and model; nothing until the vehicle's specification is loaded. */
export function Spec({ vehicleId, ...look }: TypographyProps & { vehicleId?: string }) {
  const { manufacturer, model } = useSpecValue({ vehicleId }) ?? {};
  if (!manufacturer || !model) return null;
  return (
    <Typography size={12} color="muted_text" numberOfLines={3} adjustsFontSizeToFit {...look}>
      {`${getShowableString(manufacturer)} - ${model}`}
    </Typography>
  );
}
