import { useFocusEffect } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ASSETS_URL } from '@/core/env/constants';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { MapAction, OVER_MAP_SHADOW, type Placement } from './MapAction';
import type { LayerChoice } from './useMapLayerSelector';

const TOP_RIGHT = { top: 10, right: 7 };

interface ChoiceProps {
  /** Names both its label and its thumbnail. */
  name: 'default' | 'satellite' | 'traffic';
  isChosen: boolean;
  onPress: () => void;
}

function Choice({ name, isChosen, onPress }: ChoiceProps) {
  const styles = useStyles();
  return (
    <Pressable
      accessibilityRole={name === 'traffic' ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      onPress={onPress}
      style={styles.choice}
    >
      <View style={[styles.ring, isChosen && styles.chosen]}>
        <Image source={`${ASSETS_URL}misc/${name}.png`} style={styles.thumbnail} />
      </View>
      <Typography
        translatable
        capitalize
        numberOfLines={1}
        adjustsFontSizeToFit
        color={isChosen ? 'link' : 'text'}
      >
        {name}
      </Typography>
    </Pressable>
  );
}

const Heading = ({ text }: { text: string }) => (
  <Typography translatable toUpper semiBold size={12} color="muted_text">
    {text}
  </Typography>
);

/** The button and popup that choose a map's layers. It stands beside the map, in a view of the same size. */
export function MapLayerSelector({
  mapType,
  selectMapType,
  trafficEnabled,
  enableTraffic,
  position = TOP_RIGHT,
}: LayerChoice & { position?: Placement }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  useFocusEffect(() => () => setOpen(false));

  return (
    <>
      <MapAction
        icon="layers-outline"
        accessibilityLabel={t('Map layers')}
        testId="map-layer-selector"
        position={position}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('Close map layers')}
            style={[StyleSheet.absoluteFill, styles.outside]}
            onPress={() => setOpen(false)}
          />
          <View style={styles.popup}>
            <Heading text="map type" />
            <View style={styles.row}>
              <Choice
                name="default"
                isChosen={mapType === 'standard'}
                onPress={() => selectMapType('standard')}
              />
              <Choice
                name="satellite"
                isChosen={mapType === 'satellite'}
                onPress={() => selectMapType('satellite')}
              />
            </View>
            <Heading text="map details" />
            <Choice name="traffic" isChosen={trafficEnabled} onPress={enableTraffic} />
          </View>
        </>
      )}
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  outside: { zIndex: 99 },
  popup: {
    position: 'absolute',
    top: 10,
    right: 7,
    zIndex: 100,
    gap: 8,
    padding: 14,
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: OVER_MAP_SHADOW,
  },
  row: { flexDirection: 'row', gap: 12, marginBottom: 4 },
  choice: { width: 68, alignItems: 'center' },
  ring: { padding: 2, borderWidth: 1.5, borderRadius: 13, borderColor: 'transparent' },
  chosen: { borderColor: colors.link },
  thumbnail: { width: 60, height: 60, borderRadius: 10 },
}));
