/*
 * Lets the user set a circle's radius by dragging and shows the chosen figure between the two ends
 * of the range. The radius comes in as a prop and a drag goes out through setCircleMapRadius, so
 * the component keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getRadiusStep, RADIUS, roundRadius } from '@/features/maps/geofences/radiusStep';
import { setCircleMapRadius } from '@/features/maps/geofences/state/newGeofence';
import { useTranslation } from '@/i18n';
import { Slider } from '@/ui/controls/Slider';
import { Typography } from '@/ui/text/Typography';

/** Writes only what a finger drags: a stored radius off its steps, or beyond its end, stays as it is. */
export function RadiusSlider({ radius }: { radius: number | null }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // With null the thumb rests at the usual radius though nothing is stored, and the middle label
  // stays away until there is a radius.
  const value = radius ?? RADIUS.usual;
  // Worked out anew from the current value; the slider and the rounding of a drag must use the
  // same step.
  const step = getRadiusStep(value);
  return (
    <View>
      <Slider
        accessibilityLabel={t('Radius')}
        value={value}
        min={RADIUS.min}
        max={RADIUS.max}
        step={step}
        onMove={(dragged) => dispatch(setCircleMapRadius(roundRadius(dragged, step)))}
      />
      <View style={styles.labels}>
        <Typography color="muted_text">20 m</Typography>
        {radius ? <Typography semiBold color="primary">{`${t('Radius')}: ${radius}m`}</Typography> : null}
        <Typography color="muted_text">25 km</Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  labels: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -6, paddingHorizontal: 8 },
});
