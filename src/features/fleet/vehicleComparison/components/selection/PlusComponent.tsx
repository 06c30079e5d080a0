/*
 * Draws one card of the selection grid, either a chosen vehicle with its picture, plate, model and
 * remove button, or a free slot with a plus sign. An empty id makes the difference. A press on the
 * active free slot opens the picker, and a taken slot reads what it shows from the store by the
 * vehicle's id.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Image } from 'expo-image';
import { Pressable, View } from 'react-native';
import { VEHICLE_COMPARISON_URL } from '@/core/constants/vehicles';
import { usePickedVehicle } from '@/features/fleet/vehicleComparison/hooks/usePickedVehicle';
import { useShowVehicleList } from '@/features/fleet/vehicleComparison/hooks/useShowVehicleList';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { RemoveButton } from '../RemoveButton';

function TakenSlot({ vehicleId }: { vehicleId: string }) {
  const styles = useStyles();
  // Plate and model are undefined as long as the vehicle or its specification is not in the store,
  // and their lines are then empty.
  const { plate, model, picture } = usePickedVehicle(vehicleId);
  // The fallback picture is recognised by comparing it with the very entry that getVehicleImage
  // falls back to. It is drawn 40 high instead of 80, with a margin below.
  return (
    <View testID="taken-slot" style={styles.card}>
      <Image
        source={picture}
        contentFit="contain"
        style={picture === VEHICLE_COMPARISON_URL.default ? styles.defaultPicture : styles.picture}
      />
      <Typography semiBold size={14} style={styles.line}>
        {plate}
      </Typography>
      <Typography size={14} style={styles.line}>
        {model}
      </Typography>
      <RemoveButton vehicleId={vehicleId} />
    </View>
  );
}

/**
 * A free slot that is not next keeps its place in the grid, but it is greyed and cannot be
 * pressed.
 */
function FreeSlot({ isNext }: { isNext: boolean }) {
  const styles = useStyles();
  const { colors } = useAppTheme();
  const { openPicker } = useShowVehicleList();
  // The picker gets no id, so it adds a vehicle and replaces none.
  return (
    <Pressable
      role="button"
      aria-label="Free slot"
      disabled={!isNext}
      style={styles.card}
      onPress={() => openPicker()}
    >
      <View style={styles.circle}>
        <MaterialCommunityIcons name="plus" size={80} color={isNext ? colors.primary : colors.lightgrey} />
      </View>
    </Pressable>
  );
}

interface Props {
  /** A vehicle's id; empty for a free slot. */
  item: string;
  /** Among the taken slots, or among the free ones. */
  index: number;
}

/** One slot of the selection. Only the first free one takes a vehicle. */
export function PlusComponent({ item, index }: Props) {
  // The index matters for a free slot alone, where 0 marks the one to fill next.
  return item ? <TakenSlot vehicleId={item} /> : <FreeSlot isNext={index === 0} />;
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    width: '48.5%',
    height: 180,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  picture: { width: 96, height: 80 },
  defaultPicture: { width: 96, height: 40, marginBottom: 15 },
  line: { textAlign: 'center' },
  circle: {
    width: 96,
    height: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 48,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
}));
