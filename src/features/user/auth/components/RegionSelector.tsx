/*
 * Lists the storage regions in a searchable select, each with a radio mark and a flag. No choice
 * is kept here: a picked item goes to setBaseUrl, and the mark moves when the base URL in the
 * config changes.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useBaseUrlInConfig } from '@/core/config/ConfigProvider';
import { isOrtexBuild } from '@/core/env/variants';
import { useTranslation } from '@/i18n';
import { InformationButton } from '@/ui/controls/InformationButton';
import { RadioButton } from '@/ui/controls/RadioButton';
import { SearchableSelect } from '@/ui/controls/SearchableSelect';
import { getFlag } from '@/ui/media/getFlag';
import { getRegion, REGION_OPTIONS, type RegionOption } from '../regionOptions';

/** Chooses the region that holds the person's data. The first partner's app has one region. */
export function RegionSelector({ setBaseUrl }: { setBaseUrl: (region: RegionOption) => void }) {
  // The check sits outside Selector, so its hooks don't run at all in the Ortex build.
  return isOrtexBuild ? null : <Selector setBaseUrl={setBaseUrl} />;
}

function Selector({ setBaseUrl }: { setBaseUrl: (region: RegionOption) => void }) {
  const { t } = useTranslation();
  const baseUrl = useBaseUrlInConfig();
  // Derived from the base URL at each render, so the label and the radio mark can't disagree with
  // the config.
  const current = getRegion(baseUrl);
  // The mark compares objects by identity, so getRegion has to return an element of REGION_OPTIONS
  // itself; an equal copy would leave every radio unchecked.
  const items = REGION_OPTIONS.map((option) => ({
    ...option,
    LeftComponent: (
      <View style={styles.mark}>
        <RadioButton checked={option === current} />
        <Image source={getFlag(option.value)} style={styles.flag} />
      </View>
    ),
  }));

  return (
    <View style={styles.row}>
      <InformationButton text="data_storage_location" />
      <SearchableSelect
        value={current.label}
        items={items}
        title={t('select_region')}
        onChangeItem={setBaseUrl}
        containerStyle={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { width: 116, borderRadius: 10 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: 8 },
  flag: { width: 30, height: 20, borderRadius: 3 },
});
