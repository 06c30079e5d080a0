import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { getShowableString } from '@/core/format/text';
import { NearbyCard } from '@/features/maps/nearby/components/frame/NearbyCard';
import { Typography } from '@/ui/text/Typography';
import { callContact } from '../callContact';
import type { ServiceNetworkAccount } from '../types';

function ContactCard({ name, number }: { name?: string; number?: string }) {
  if (!name) return null;
  return (
    <View style={styles.contact}>
      <Typography toTitleCase semiBold size={14} color="text">
        {name}
      </Typography>
      {number ? (
        <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={() => void callContact(number)}>
          <Typography semiBold size={14} color="primary">
            {number}
          </Typography>
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

export function ServiceCenterCard({ data, onShow }: { data: ServiceNetworkAccount; onShow: () => void }) {
  const { display_name, name, contactDetails, locationCoordinates, distanceFromCurrentLocation = 0 } = data;
  return (
    <NearbyCard
      testID="service-center"
      place={locationCoordinates}
      label={display_name || name}
      distance={distanceFromCurrentLocation / 1000}
      onShow={onShow}
    >
      <Typography toUpper semiBold size={18}>
        {display_name || (name && getShowableString(name)) || '--'}
      </Typography>
      <ContactCard name={contactDetails?.name} number={contactDetails?.phone} />
    </NearbyCard>
  );
}

const styles = StyleSheet.create({ contact: { alignItems: 'flex-start', gap: 2 } });
