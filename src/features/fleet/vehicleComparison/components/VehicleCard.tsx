import { Image } from 'expo-image';
import { View } from 'react-native';
import { replaceUnderScore, toTitleCase } from '@/core/format/text';
import { useCurrentVehicleId, useSpecValue, useVehicleValue } from '@/core/store/selectors';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { getVehicleImage } from '../getVehicleImage';

/** Plate, model, kind and picture of a vehicle: the one in focus unless another is given. */
export function VehicleCard({ vehicleId }: { vehicleId?: string }) {
  const styles = useStyles();
  const inFocus = useCurrentVehicleId();
  const id = vehicleId ?? inFocus;
  const plate = useVehicleValue('tag', id);
  const ownKind = useVehicleValue('vehicle_type', id);
  const { vehicle_type: specKind, display_model } = useSpecValue({ vehicleId: id }) ?? {};
  return (
    <View style={styles.card}>
      <View>
        <Typography size={14}>{plate}</Typography>
        <Typography size={14}>{display_model}</Typography>
        <Typography semiBold size={14}>
          {toTitleCase(replaceUnderScore(specKind || ownKind))}
        </Typography>
      </View>
      <Image source={getVehicleImage(ownKind || specKind)} contentFit="contain" style={styles.picture} />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    margin: 10,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  picture: { width: 96, height: 60 },
}));
