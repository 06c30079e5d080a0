import { StyleSheet } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import type { ListSearchItemProps } from '@/features/shared/filters/components/ListSearch';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useSwitchAccount } from '../hooks/useSwitchAccount';

/** An account's vehicles that a search has found. The VIN shows where the plate doesn't explain the match. */
export function ListComponent({ result, searchText, setSearchFilter }: ListSearchItemProps<'accounts'>) {
  const styles = useStyles();
  const { openVehicleOf } = useSwitchAccount();

  const pick = (plate: string | undefined) => {
    openVehicleOf(result.value, result.label, plate);
    setSearchFilter(result);
  };

  return result.vehicles?.map(({ plate, vin }) => (
    <TouchableRipple key={`${plate}-${vin}`} role="button" style={styles.row} onPress={() => pick(plate)}>
      <>
        <Typography semiBold size={16}>
          {result.label}
        </Typography>
        <Typography color="muted_text">{`•  ${plate ?? ''} ${vin && !plate?.includes(searchText) ? `(${vin})` : ''}`}</Typography>
      </>
    </TouchableRipple>
  ));
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    gap: 2,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
  },
}));
