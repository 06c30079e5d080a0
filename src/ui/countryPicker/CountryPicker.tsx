import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Image } from 'expo-image';
import type { CountryCode } from 'libphonenumber-js/min';
import { useState } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity } from 'react-native';
import { CustomModal } from '@/ui/controls/CustomModal';
import { getFlag } from '@/ui/media/getFlag';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { CountryList } from './CountryList';
import { COUNTRY_FACTS } from './countryFacts';

export interface PickedCountry {
  country: CountryCode;
  /** With its "+". */
  callingCode: string;
}

interface Props {
  country: CountryCode;
  onPick: (picked: PickedCountry) => void;
  disabled?: boolean;
}

/** A country's flag; a tap opens the list of all countries with their calling codes. */
export function CountryPicker({ country, onPick, disabled = false }: Props) {
  const { colors } = useAppTheme();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={COUNTRY_FACTS[country][0]}
        disabled={disabled}
        hitSlop={8}
        style={styles.button}
        onPress={() => {
          Keyboard.dismiss();
          setOpen(true);
        }}
      >
        <Image source={getFlag(country)} recyclingKey={country} style={styles.flag} />
        <MaterialCommunityIcons name="menu-down" size={18} color={colors.muted_text} />
      </TouchableOpacity>
      <CustomModal
        isVisible={isOpen}
        animation="slide"
        style={styles.sheet}
        onBackdropPress={close}
        onBackButtonPress={close}
      >
        <CountryList
          onPick={(picked) => {
            close();
            onPick(picked);
          }}
        />
      </CustomModal>
    </>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center' },
  flag: { width: 27, height: 18, borderRadius: 3 },
  sheet: { marginTop: 72 },
});
