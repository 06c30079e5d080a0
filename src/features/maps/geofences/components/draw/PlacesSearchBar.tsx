import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useChosenPlace } from '@/features/maps/geofences/hooks/useChosenPlace';
import { useEditorValue } from '@/features/maps/geofences/hooks/useEditorValue';
import { useLatLngModal } from '@/features/maps/geofences/hooks/useLatLngModal';
import { ListSearch } from '@/features/shared/filters/components/ListSearch';
import { useTranslation } from '@/i18n';
import { CustomModal } from '@/ui/controls/CustomModal';
import { OVER_MAP_SHADOW } from '@/ui/map/MapAction';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { CoordinatesModal } from './CoordinatesModal';

interface PillProps {
  icon: ReactNode;
  text: string;
  /** Of the bar's width. */
  share: number;
  onPress: () => void;
}

function Pill({ icon, text, share, onPress }: PillProps) {
  const styles = useStyles();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={text}
      activeOpacity={0.7}
      style={[styles.pill, { flex: share }]}
      onPress={onPress}
    >
      {icon}
      <Typography semiBold numberOfLines={1} style={styles.text}>
        {text}
      </Typography>
    </TouchableOpacity>
  );
}

function PlacePill({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const name = useEditorValue('searchedPlaceName');
  const icon = <MaterialCommunityIcons name="map-marker" size={25} style={styles.icon} />;
  return <Pill icon={icon} text={name || t('search a place')} share={0.6} onPress={onPress} />;
}

function SearchPlacesButton() {
  const { t } = useTranslation();
  const choosePlace = useChosenPlace();
  return (
    <ListSearch
      searchFilter="places"
      shouldDebounceList
      searchPlaceholder={t('search places')}
      AnchorElement={PlacePill}
      onSelectItem={({ id }) => choosePlace(id)}
    />
  );
}

function CoordinatesButton() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { latlngText, latlngModalVisible, openLatlngInputModal, hideLatlngInputModal } = useLatLngModal();
  const icon = <MaterialCommunityIcons name="compass-outline" size={23} style={styles.icon} />;
  return (
    <>
      <Pill icon={icon} text={latlngText || t('enter lat,long')} share={0.4} onPress={openLatlngInputModal} />
      <CustomModal
        isVisible={latlngModalVisible}
        animation="fade"
        onBackdropPress={hideLatlngInputModal}
        onBackButtonPress={hideLatlngInputModal}
      >
        <CoordinatesModal />
      </CustomModal>
    </>
  );
}

/** Two ways to bring the map to a place: by its name, and by its coordinates. */
export function PlacesSearchBar() {
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      <SearchPlacesButton />
      <CoordinatesButton />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: { position: 'absolute', top: 5, left: 5, right: 5, flexDirection: 'row', gap: 5 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 40,
    paddingHorizontal: 10,
    borderRadius: 20,
    backgroundColor: colors.background,
    boxShadow: OVER_MAP_SHADOW,
  },
  icon: { color: colors.muted_text },
  text: { flex: 1 },
}));
