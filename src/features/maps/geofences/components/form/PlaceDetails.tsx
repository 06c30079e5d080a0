/*
 * Holds the form fields that describe a geofence apart from its shape. Values and setters come
 * from useGeofenceValues, so the component keeps nothing itself and each edit goes straight
 * through a setter. The tag is stored by its value and displayed by its translated label.
 */
import { View } from 'react-native';
import { isValidName } from '@/features/maps/geofences/geofenceObject';
import { useGeofenceValues } from '@/features/maps/geofences/hooks/useGeofenceValues';
import { geofenceTypes } from '@/features/maps/geofences/tagTypes';
import { useTranslation } from '@/i18n';
import { CheckBox } from '@/ui/controls/CheckBox';
import { InformationButton } from '@/ui/controls/InformationButton';
import { InputWithTitle } from '@/ui/controls/InputWithTitle';
import { SearchableSelect } from '@/ui/controls/SearchableSelect';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/**
 * Defined outside the component so that its identity stays the same between renders; made inside,
 * it would be mounted anew each time.
 */
const MarkAsHubToolTip = () => <InformationButton text="geofence marked as hub" />;

/** A geofence's name, its tag type, and whether it is a hub. */
export function PlaceDetails() {
  const { t } = useTranslation();
  const styles = useStyles();
  // The name is judged at each render by isValidName, and checkValidity goes to the field along
  // with the verdict.
  const {
    geofenceName,
    geofenceTag,
    hubMarked,
    checkValidity,
    setGeofenceName,
    setGeofenceTag,
    setHubMarked,
  } = useGeofenceValues();
  // Labels are translated at render, while each value stays as it is in geofenceTypes. The select
  // below is given a label as its value, so the stored tag is looked up in this list first; a tag
  // that isn't in it falls back to an empty text. Choosing an item stores its value, so what is
  // stored doesn't depend on the language.
  const types = geofenceTypes.map((type) => ({ ...type, label: t(type.label) }));

  return (
    <View style={styles.section}>
      <View>
        <Typography translatable capitalize semiBold size={16}>
          Geofence Details
        </Typography>
        <Typography translatable capitalize size={13} color="muted_text">
          provide information about this geofence
        </Typography>
      </View>
      <InputWithTitle
        value={geofenceName}
        onChangeText={setGeofenceName}
        placeholderText={withOneCapital(t('Geofence Name'))}
        checkValidity={checkValidity}
        isValidInput={isValidName(geofenceName)}
        invalidInputMessage="enter a valid name"
      />
      <SearchableSelect
        items={types}
        value={types.find(({ value }) => value === geofenceTag)?.label ?? ''}
        title={withOneCapital(t('tag'))}
        placeholder={t('select tag')}
        onChangeItem={({ value }) => setGeofenceTag(value)}
        containerStyle={styles.select}
        textStyle={styles.selectText}
      />
      <View style={styles.hub}>
        <CheckBox title={t('Mark as Hub')} value={hubMarked} onValueChange={setHubMarked} />
        <MarkAsHubToolTip />
      </View>
    </View>
  );
}

/**
 * The negative margins draw the hub row 7 to the left and take 8 off the space below it.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  section: { gap: 10 },
  select: { height: 52, borderRadius: 10, borderColor: colors.borderColor },
  selectText: { fontSize: 16 },
  hub: { flexDirection: 'row', alignItems: 'center', marginLeft: -7, marginBottom: -8 },
}));
