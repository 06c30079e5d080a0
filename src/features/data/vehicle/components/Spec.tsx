import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getShowableString } from '@/core/format/text';
import type { AppState } from '@/core/store/appState';
import { useSpecValue } from '@/core/store/selectors';
import { Typography, type TypographyProps } from '@/ui/text/Typography';

interface Props extends TypographyProps {
  vehicleId?: string;
  /** What lies below stays where it is when the first specifications arrive. */
  keepsPlace?: boolean;
}

/** Make and model; nothing until the vehicle's specification is loaded. */
export function Spec({ vehicleId, keepsPlace = false, ...look }: Props) {
  const isAwaited = useSelector(({ specs }: AppState) => Boolean(specs?.loading && specs.list.length === 0));
  const { manufacturer, model } = useSpecValue({ vehicleId }) ?? {};
  if (!manufacturer || !model) return keepsPlace && isAwaited ? <View style={{ height: 15 }} /> : null;
  return (
    <Typography size={12} color="muted_text" numberOfLines={3} adjustsFontSizeToFit {...look}>
      {`${getShowableString(manufacturer)} - ${model}`}
    </Typography>
  );
}
