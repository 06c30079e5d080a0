import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { Chip } from 'react-native-paper';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { getDriverListAPI } from '@/features/data/drivers/api/driverList';
import { DriversFailure } from '@/features/data/drivers/components/DriversFailure';
import { assignmentIdOf } from '@/features/data/drivers/workers/assignment';
import { useOptionSearch } from '@/features/shared/filters/hooks/useOptionSearch';
import { useTranslation } from '@/i18n';
import { AlertBox } from '@/ui/controls/AlertBox';
import { Button } from '@/ui/controls/Button';
import { SearchableSelect } from '@/ui/controls/SearchableSelect';
import { shielding } from '@/ui/controls/secondTap';
import { useHeldFields } from '@/ui/controls/useHeldFields';
import { startCase, withOneCapital } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useDriverAssignment } from '../hooks/useDriverAssignment';

async function getDriversByName(name: string) {
  const { result } = await getDriverListAPI({ name, psize: 10, pnum: 1 });
  return result.drivers.map((driver) => ({
    id: assignmentIdOf(driver),
    value: driver,
    label: driver.name ?? '',
  }));
}

function AddDriverModal({ driverIds }: { driverIds: readonly string[] }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const search = useOptionSearch(getDriversByName, useCurrentAccountIdInConfig() ?? '');
  const {
    chosen,
    isElsewhere,
    takesFromOthers,
    isSaving,
    mustWait,
    addDriver,
    removeDriverFromList,
    saveChangesHandler,
  } = useDriverAssignment(driverIds);
  const heldStyle = useHeldFields(isSaving);

  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, heldStyle]}>
      <SearchableSelect
        {...search}
        searchable
        placeholder={withOneCapital(t('search driver name'))}
        searchablePlaceholder={startCase(t('search drivers'))}
        onChangeItem={({ value }) => addDriver(value)}
      />
      <DriversFailure driverIds={driverIds} />
      <View testID="chosen-drivers" style={styles.chips}>
        {chosen.map((driver) => (
          <Chip
            key={assignmentIdOf(driver)}
            closeIconAccessibilityLabel={`${t('remove')} ${driver.name}`}
            onPress={shielding(() => removeDriverFromList(driver))}
            onClose={shielding(() => removeDriverFromList(driver))}
            style={isElsewhere(driver) && styles.elsewhere}
          >
            {driver.name}
          </Chip>
        ))}
      </View>
      {takesFromOthers && (
        <AlertBox
          type="warning"
          asWritten
          text={t(
            'Driver assigned to another vehicle. Saving changes will unassign drivers from their current vehicles.',
          )}
        />
      )}
      <Button
        mode="contained"
        uppercase={false}
        loading={mustWait}
        disabled={mustWait}
        onPress={saveChangesHandler}
        style={styles.save}
      >
        {withOneCapital(t('save changes'))}
      </Button>
    </ScrollView>
  );
}

/** Chooses the drivers of the vehicle in focus. */
export function AddDriverScreen() {
  const { driverIds } = useRoute<RouteProp<RouteParamList, 'AddDriverScreen'>>().params;
  return <AddDriverModal driverIds={driverIds} />;
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { backgroundColor: colors.background },
  content: { gap: 16, padding: 16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  elsewhere: { borderWidth: 1, borderColor: colors.minor },
  save: { alignSelf: 'flex-end' },
}));
