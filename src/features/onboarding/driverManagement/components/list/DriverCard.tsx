/*
 * Draws the entries of the driver lists: a card for a registered driver, one for an unverified
 * driver, and the placeholder shown while they load. A tap first puts the record into the store
 * and then navigates without parameters, so the store is the only thing that tells the next screen
 * which entry was chosen. The unverified card has two layouts, a row for the list and a half-width
 * cell for the grid.
 */
import { useNavigation } from '@react-navigation/native';
import { TouchableOpacity, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { DriverRecord, UnverifiedDriverRecord } from '@/core/records/driver';
import { setFirstEditType, setFormEditType } from '@/features/data/drivers/state/newDriverForm';
import { setCurrentUnverifiedDriver } from '@/features/data/drivers/state/unverifiedDriversList';
import { setCurrentDriverId, storeDriver } from '@/features/data/drivers/state/visionDriver';
import { useTranslation } from '@/i18n';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';
import { ConfigText } from '@/ui/text/ConfigText';
import { Plate } from '@/ui/text/Plate';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { UnverifiedDriverThumbnail } from './UnverifiedDriverThumbnail';

export type Display = 'list' | 'grid';

export function DriverCard({ driver }: { driver: DriverRecord }) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const styles = useStyles();

  const openDetails = () => {
    // The id and the record are stored separately, and both before navigating, since the route
    // itself carries neither.
    dispatch(setCurrentDriverId(driver.id));
    dispatch(storeDriver(driver));
    navigation.navigate('DriverInfoConfirmationScreen');
  };

  return (
    <TouchableOpacity
      role="button"
      testID="listed-driver"
      activeOpacity={0.5}
      onPress={openDetails}
      style={[styles.card, styles.texts]}
    >
      <Typography semiBold size={18}>
        {driver.name}
      </Typography>
      <Typography color="muted_text">{driver.ext_driver_id}</Typography>
    </TouchableOpacity>
  );
}

interface UnverifiedProps {
  unverifiedDriver: UnverifiedDriverRecord;
  display: Display;
  /** The side on which a card of the grid has its neighbour. */
  position: 'left' | 'right';
}

export function UnverifiedDriverCard({ unverifiedDriver, display, position }: UnverifiedProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const styles = useStyles();
  // In the grid the thumbnail lies on top at full width. In the list it comes first in the markup
  // too, but the reversed row puts it at the right edge, with the texts filling the rest.
  const isGrid = display === 'grid';

  const openForm = () => {
    // The personal details step reads the sighting back from the store to show its pictures and to
    // offer existing drivers. The edit type starts as edit, and the name field there changes it
    // once the user types or chooses a name.
    dispatch(setCurrentUnverifiedDriver(unverifiedDriver));
    dispatch(setFormEditType('edit'));
    dispatch(setFirstEditType('edit'));
    navigation.navigate('DriverKycFormScreen');
  };

  return (
    <View style={isGrid && styles.cell}>
      <TouchableOpacity
        role="button"
        testID="sighting"
        activeOpacity={0.5}
        onPress={openForm}
        style={[styles.card, isGrid ? styles[position] : styles.row]}
      >
        <UnverifiedDriverThumbnail unverifiedDriver={unverifiedDriver} isFullWidth={isGrid} />
        <View style={[styles.texts, !isGrid && styles.fill]}>
          <Plate plate={unverifiedDriver.vehicle_info?.tag} />
          <Typography color="muted_text">
            {`${t('Created At:')} `}
            <ConfigText.Date color="muted_text">{unverifiedDriver.__lastupdatetime}</ConfigText.Date>
          </Typography>
        </View>
      </TouchableOpacity>
    </View>
  );
}

/**
 * Uses the card and text styles of a real card, so it takes the same margins and padding. Its own
 * background comes last in the style list and replaces the card's with one at half opacity.
 */
export function DriverCardPlaceholder() {
  const styles = useStyles();
  return (
    <Placeholder style={[styles.card, styles.texts, styles.placeholder]}>
      <View style={styles.bars}>
        <PlaceholderLine width="50%" height={20} style={styles.bar} />
        <PlaceholderLine width="25%" height={18} style={styles.bar} />
      </View>
      <View style={styles.bars}>
        <PlaceholderLine width="20%" height={10} style={styles.bar} />
        <PlaceholderLine width="30%" height={10} style={[styles.bar, styles.lower]} />
      </View>
    </Placeholder>
  );
}

/**
 * The position names the neighbour's side, and the margin there shrinks from 12 to 5. A card in
 * the left column has position right, so it keeps 12 at the outer edge and leaves 5 towards the
 * middle, which makes a gap of 10 between two cards. With flexGrow a card fills the height of its
 * cell. The cell's fixed 50% keeps a last card without a neighbour at half width.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    marginHorizontal: 12,
    marginVertical: 5,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.lightBackground,
  },
  texts: { gap: 4, padding: 14 },
  fill: { flex: 1 },
  row: { flexDirection: 'row-reverse', alignItems: 'center' },
  cell: { width: '50%' },
  left: { flexGrow: 1, marginLeft: 5 },
  right: { flexGrow: 1, marginRight: 5 },
  placeholder: { backgroundColor: hexToRgbA(colors.lightBackground, 0.5) },
  bars: { flexDirection: 'row', justifyContent: 'space-between' },
  bar: { backgroundColor: colors.background_light_grey },
  lower: { marginTop: 10 },
}));
