import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { FlatList, TouchableOpacity, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { SearchField } from '@/ui/controls/SearchField';
import { getFlag } from '@/ui/media/getFlag';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import type { PickedCountry } from './CountryPicker';
import { COUNTRIES, type Country, findCountries, LETTERS } from './countries';

const ROW_HEIGHT = 48;

/** All countries, with a search field and a letter bar that jumps to where a letter begins. */
export function CountryList({ onPick }: { onPick: (picked: PickedCountry) => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const list = useRef<FlatList<Country>>(null);
  const [search, setSearch] = useState('');

  const jumpTo = (letter: string) => {
    const index = COUNTRIES.findIndex((country) => country.letter === letter);
    list.current?.scrollToIndex({ index, animated: false });
  };

  return (
    <View style={styles.sheet}>
      <SearchField value={search} onChangeText={setSearch} placeholder={t('search')} style={styles.search} />
      <View style={styles.columns}>
        <View style={styles.list}>
          <FlatList
            ref={list}
            getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
            data={findCountries(search)}
            keyExtractor={({ country }) => country}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item: { country, name, callingCode } }) => (
              <TouchableOpacity
                accessibilityRole="menuitem"
                style={styles.row}
                onPress={() => onPick({ country, callingCode })}
              >
                <Image source={getFlag(country)} recyclingKey={country} style={styles.flag} />
                <Typography size={16} numberOfLines={1} style={styles.name}>
                  {name}
                </Typography>
                <Typography size={16} color="muted_text">
                  {callingCode}
                </Typography>
              </TouchableOpacity>
            )}
          />
        </View>
        {search ? null : (
          <View style={styles.letters}>
            {LETTERS.map((letter) => (
              <TouchableOpacity key={letter} accessibilityRole="button" onPress={() => jumpTo(letter)}>
                <Typography size={12} semiBold color="primary" style={styles.letter}>
                  {letter}
                </Typography>
              </TouchableOpacity>
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  sheet: {
    flex: 1,
    paddingTop: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.background,
  },
  search: { marginHorizontal: 16, marginBottom: 8 },
  columns: { flex: 1, flexDirection: 'row' },
  list: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, height: ROW_HEIGHT, paddingHorizontal: 20 },
  flag: { width: 30, height: 20, borderRadius: 3, backgroundColor: colors.lightBackground },
  name: { flex: 1 },
  letters: { justifyContent: 'space-evenly', paddingBottom: 16 },
  letter: { width: 28, textAlign: 'center' },
}));
