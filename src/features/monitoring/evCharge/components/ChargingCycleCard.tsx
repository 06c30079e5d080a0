/*
 * Shows how many charge cycles the battery of the current vehicle has been through, with its make
 * and model beside the title. The count comes from the vehicle's record and the make and model
 * from its spec, both looked up by the same vehicle id.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { getShowableString } from '@/core/format/text';
import { useCurrentVehicleId, useSpecValue, useVehicleValue } from '@/core/store/selectors';
import { WidgetContainer } from '@/ui/controls/WidgetContainer';
import { Typography } from '@/ui/text/Typography';
import { CardHeading } from './CardHeading';

const EMBLEM_COLOR = '#2EA6C1';

/** A plug whose cable curls around the number. */
function ChargingCycleMarker({ cycleNumber }: { cycleNumber: number | string }) {
  // The view box isn't square: 79 by 71 is scaled by 90 / 79, about 1.14, and so fills the width
  // and some 81 of the 90 in height.
  return (
    <View style={styles.emblem}>
      <Svg width={90} height={90} viewBox="0 0 79 71">
        <Path
          d="M55 10A30 30 0 1 0 69.5 35.5V33M65.5 19V11M73.5 19V11"
          fill="none"
          stroke={EMBLEM_COLOR}
          strokeWidth={3.5}
          strokeLinecap="round"
        />
        <Path d="M61 18H78V25A8.5 8.5 0 0 1 61 25Z" fill={EMBLEM_COLOR} />
      </Svg>
      <Typography bold size={16} style={styles.number}>
        {cycleNumber}
      </Typography>
    </View>
  );
}

export function ChargingCycleCard({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const vehicleId = useCurrentVehicleId();
  const spec = useSpecValue({ vehicleId });
  // A count of 0 is shown as '-', just like a missing one.
  const cycles = useVehicleValue('bsa.val.cycle_number', vehicleId);
  // The spec may be absent. A missing model becomes '--', while a missing manufacturer leaves the
  // part before the dash empty.
  const kind = `${spec?.manufacturer ? getShowableString(spec.manufacturer) : ''} - ${spec?.model ?? '--'}`;
  return (
    <WidgetContainer containerStyle={containerStyle}>
      <CardHeading
        title="charging cycles"
        beside={
          <Typography capitalize size={13} color="muted_text" style={styles.kind}>
            {kind}
          </Typography>
        }
      />
      <View style={styles.row}>
        <ChargingCycleMarker cycleNumber={cycles || '-'} />
        <Typography translate color="muted_text" style={styles.explanation}>
          1 charge cycle represents using 100 % of your battery's capacity.
        </Typography>
      </View>
    </WidgetContainer>
  );
}

/**
 * `number` is taken out of the flow, so the centring of `emblem` puts it over the drawing, not
 * below it. `kind` may shrink, which lets a long model name wrap beside the title.
 */
const styles = StyleSheet.create({
  kind: { flexShrink: 1, textAlign: 'right' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 25, marginTop: 10, paddingLeft: 5 },
  emblem: { width: 90, height: 90, alignItems: 'center', justifyContent: 'center' },
  number: { position: 'absolute' },
  explanation: { flex: 1 },
});
