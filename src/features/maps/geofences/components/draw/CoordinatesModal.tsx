import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { regionAround } from '@/core/geo/regions';
import { readCoordinatePair } from '@/features/maps/geofences/coordinatePair';
import { useLatLngModal } from '@/features/maps/geofences/hooks/useLatLngModal';
import { SEARCH_SPAN } from '@/features/maps/geofences/shapes';
import { setLatLngValue } from '@/features/maps/geofences/state/newGeofence';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { DialogCard } from '@/ui/controls/DialogCard';
import { InputWithTitle } from '@/ui/controls/InputWithTitle';
import { Typography } from '@/ui/text/Typography';
import { useDrawGeofenceHelper } from './DrawGeofenceHelper';

export function CoordinatesModal() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { mapRef } = useDrawGeofenceHelper();
  const { latlngText, setLatLngText, hideLatlngInputModal } = useLatLngModal();
  // Only what is submitted reaches the editor, where it replaces the searched place.
  const [typed, setTyped] = useState<string>();
  const text = typed ?? latlngText;
  const point = readCoordinatePair(text);

  const submit = () => {
    if (!point) return;
    const region = regionAround(point, SEARCH_SPAN);
    hideLatlngInputModal();
    setLatLngText(text);
    dispatch(setLatLngValue(region));
    mapRef.current?.animateToRegion(region);
  };

  return (
    <DialogCard title={t('enter coordinates')} onClose={hideLatlngInputModal}>
      <InputWithTitle
        disableCapitalize
        value={text}
        placeholderText={t('latitude,longitude')}
        checkValidity={typed !== undefined}
        isValidInput={point !== undefined}
        onChangeText={setTyped}
        onSubmitEditing={submit}
      />
      <Typography color="muted_text">
        {`${t('coordinates_format')} `}
        <Typography translatable semiBold>
          latitude,longitude
        </Typography>
      </Typography>
      <Button mode="contained" disabled={!point} style={styles.submit} onPress={submit}>
        {t('submit')}
      </Button>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  submit: { alignSelf: 'center', width: '50%', marginTop: 6, borderRadius: 10 },
});
