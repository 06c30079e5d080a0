import { StyleSheet, View } from 'react-native';
import { type DetailRow, getShowableTitle } from '@/features/customers/payments/checkout/detailRows';
import { Button } from '@/ui/controls/Button';
import { Title } from '@/ui/controls/Title';
import { Typography } from '@/ui/text/Typography';

interface Props {
  title: string;
  editLabel: string;
  /** Without it there is nothing to edit. */
  onEdit?: () => void;
  rows: DetailRow[];
}

export function DetailSection({ title, editLabel, onEdit, rows }: Props) {
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Title style={styles.title}>{title}</Title>
        <Button compact uppercase={false} disabled={!onEdit} labelStyle={styles.link} onPress={onEdit}>
          {editLabel}
        </Button>
      </View>
      {rows.map(({ key, value, note }) => (
        <DetailLine key={key} label={getShowableTitle(key)} value={value} note={note} />
      ))}
    </View>
  );
}

interface LineProps extends Omit<DetailRow, 'key'> {
  label: string;
  isTotal?: boolean;
}

export function DetailLine({ label, value, note, isTotal = false }: LineProps) {
  const size = isTotal ? 18 : 15;
  return (
    <View testID="detail-row" style={styles.row}>
      <Typography size={size} semiBold={isTotal} color={isTotal ? 'text' : 'muted_text'} style={styles.label}>
        {label}
      </Typography>
      <Typography size={size} semiBold={isTotal} style={styles.value}>
        {value || '--'}
        {note ? <Typography color="muted_text">{` ${note}`}</Typography> : null}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 6 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, marginBottom: 0 },
  link: { marginHorizontal: 0, textDecorationLine: 'underline', letterSpacing: 0 },
  row: { flexDirection: 'row', gap: 12 },
  label: { flex: 2 },
  value: { flex: 3 },
});
