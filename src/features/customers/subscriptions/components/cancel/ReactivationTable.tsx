/*
 * Shows a fixed price list: an introduction, a header row and three charges, the last two under a
 * heading for the time after 90 days. The wording is written here, while the amounts come from the
 * build configuration, so a changed price needs no change in this component. It keeps no state and
 * reports nothing back; the agreement is taken elsewhere in the dialog.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Divider } from 'react-native-paper';
import { buildConfig } from '@/core/env/buildConfig';
import { Typography } from '@/ui/text/Typography';

/** The charges that the user agrees to, and that the cancellation sends as accepted. */
export function ReactivationTable() {
  return (
    <ScrollView style={styles.table} contentContainerStyle={styles.rows}>
      <Typography>Please read below reactivation charges carefully</Typography>
      <Typography color="muted_text">
        The following additional charges would be applied after cancellation, on top of subscription renewal
        charges
      </Typography>
      <View style={styles.row}>
        <Typography semiBold style={styles.name}>
          Particular
        </Typography>
        <View style={styles.amount}>
          <Typography semiBold>Amount</Typography>
        </View>
      </View>
      <Divider />
      <Charge
        name="SIM Reactivation Charges"
        note="Only applicable after 15 days of subscription expiry"
        amount={buildConfig.SIM_REACTIVATION_CHARGE}
        unit="per device"
      />
      <Divider />
      <Typography semiBold size={16} style={styles.heading}>
        After 90 days of subscription expiry
      </Typography>
      <Divider />
      <Charge
        name="Field engineer visit charges"
        note="Only if our representative attends the vehicle for SIM replacement"
        amount={buildConfig.FIELD_ENGINEER_VISIT_CHARGE}
        unit="per device"
      />
      <Divider />
      <Charge
        name="Courier Charges"
        note="Only if we send the SIM via courier"
        amount={buildConfig.COURIER_CHARGE}
        unit="per dispatch"
      />
    </ScrollView>
  );
}

/**
 * All four values are strings and are shown as they come. The amount gets a rupee sign but no
 * grouping or rounding, so '250' becomes '₹250'.
 */
function Charge({ name, note, amount, unit }: Record<'name' | 'note' | 'amount' | 'unit', string>) {
  return (
    <View style={styles.row}>
      <View style={styles.name}>
        <Typography size={15}>{name}</Typography>
        <Typography size={12} color="muted_text">
          {note}
        </Typography>
      </View>
      <View style={styles.amount}>
        <Typography size={15}>{`₹${amount}`}</Typography>
        <Typography size={12} color="muted_text">
          {unit}
        </Typography>
      </View>
    </View>
  );
}

/**
 * A ScrollView grows by default; flexGrow 0 lets the table be only as tall as its rows. The header
 * and the charges share the 3 to 1 split of name and amount, which keeps the columns aligned: a
 * row 320 wide gives 240 and 80.
 */
const styles = StyleSheet.create({
  table: { flexGrow: 0 },
  rows: { gap: 9 },
  row: { flexDirection: 'row' },
  name: { flex: 3 },
  amount: { flex: 1, alignItems: 'flex-end' },
  heading: { textAlign: 'center' },
});
