import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Image } from 'expo-image';
import { Pressable, View } from 'react-native';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { usePickedVehicle } from '@/features/fleet/vehicleComparison/hooks/usePickedVehicle';
import { useSelectedVehiclesLength } from '@/features/fleet/vehicleComparison/hooks/useSelectedVehiclesLength';
import { useShowVehicleList } from '@/features/fleet/vehicleComparison/hooks/useShowVehicleList';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { RemoveButton } from '../RemoveButton';

/** The head of a vehicle's column. */
export function VCVehicleCard({ item: vehicleId }: { item: string }) {
  const styles = useStyles();
  const { colors } = useAppTheme();
  const { plate, model, kind, picture } = usePickedVehicle(vehicleId);
  const isPlateVisible = useStateAtPath('vehicleComparision.isVehiclePlateVisible');
  const { isMoreThanCount: isRemovable } = useSelectedVehiclesLength({ moreThan: 2 });
  const { openPicker } = useShowVehicleList();

  return (
    <View testID="compared-vehicle" style={[styles.card, isRemovable && styles.belowRemoveButton]}>
      <View style={styles.lines}>
        <Typography semiBold size={13} hiddenText={!isPlateVisible} style={styles.line}>
          {plate}
        </Typography>
        <Typography size={13} style={styles.line}>
          {model}
        </Typography>
        <Typography semiBold toTitleCase size={12} style={styles.line}>
          {kind}
        </Typography>
      </View>
      <Image source={picture} contentFit="contain" style={styles.picture} />
      {isRemovable && <RemoveButton vehicleId={vehicleId} />}
      <Pressable
        role="button"
        aria-label="Replace vehicle"
        hitSlop={8}
        style={styles.pencil}
        onPress={() => openPicker(vehicleId)}
      >
        <MaterialCommunityIcons name="pencil-outline" size={18} color={colors.backdrop} />
      </Pressable>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    flex: 1,
    minWidth: 0,
    alignItems: 'center',
    paddingTop: 10,
    paddingBottom: 22,
    paddingHorizontal: 2,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  belowRemoveButton: { paddingTop: 24 },
  // They take the spare height, so that the pictures of all cards stand on one line.
  lines: { flexGrow: 1, alignSelf: 'stretch' },
  line: { textAlign: 'center' },
  picture: { width: 96, maxWidth: '100%', height: 40, marginTop: 20 },
  pencil: { position: 'absolute', right: 0, bottom: 0, padding: 6 },
}));
