import { ScrollView, StyleSheet, View } from 'react-native';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { AlertIcon } from '@/ui/icons/AlertIcon';
import { AppIcon } from '@/ui/icons/AppIcon';
import type { AlertRecord } from '@/ui/icons/alertRecord';
import { glyphMap } from '@/ui/icons/glyphMap';
import { Typography } from '@/ui/text/Typography';
import { CatalogueSection } from './CatalogueSection';

const NAMES = glyphMap.icons.map(({ properties }) => properties.name);

const ALERTS: AlertRecord[] = [
  { type: 'over_speed' },
  { type: 'fuel_bhara' },
  { type: 'stoppage' },
  { type: 'geofence', action: 'entry' },
  { type: 'dtc', dtcs: [{ severity_level: 1 }] },
  { type: 'dtc', dtcs: [{ severity_level: 3 }] },
  { type: 'algo_output', alerts_meta: [{ name: 'bat', health_status: 0 }] },
  {
    type: 'algo_output',
    alerts_meta: [{ name: 'fuel_trim_analysis', alert_msg: 'Engine running rich', health_status: 2 }],
  },
  { type: 'diesel_particulate_filter' },
  { type: 'camera_inactive' },
];

const EMPTY_STATES = [
  'noData',
  'alerts',
  'network',
  'notifications',
  'reports',
  'search',
  'vehicles',
] as const;

/** Every glyph in both usual sizes, alert icons and empty states. */
export function Icons() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <CatalogueSection title="Glyphs at 24 and 16">
        <View style={styles.sheet}>
          {NAMES.map((name) => (
            <View key={name} style={styles.glyph}>
              <View style={styles.sizes}>
                <AppIcon name={name} size={24} />
                <AppIcon name={name} size={16} />
              </View>
              <Typography size={9} numberOfLines={1}>
                {name}
              </Typography>
            </View>
          ))}
        </View>
      </CatalogueSection>
      <CatalogueSection title="Alert icons">
        {(['large', 'small'] as const).map((size) => (
          <View key={size} style={styles.sheet}>
            {ALERTS.map((alert) => (
              <AlertIcon key={JSON.stringify(alert)} data={alert} size={size} />
            ))}
          </View>
        ))}
      </CatalogueSection>
      <CatalogueSection title="Empty states">
        {EMPTY_STATES.map((type) => (
          <View key={type} style={styles.emptyState}>
            <EmptyStateInfographic type={type} title={`no ${type} found`} onTryAgain={() => undefined} />
          </View>
        ))}
        <EmptyStateInfographic disableFullscreen subtitle=" " />
      </CatalogueSection>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { padding: 20, width: '100%', maxWidth: 520, alignSelf: 'center' },
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  glyph: { width: 82, alignItems: 'center', gap: 2 },
  sizes: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  emptyState: { height: 560, borderBottomWidth: 1, borderBottomColor: '#ddd' },
});
