import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tcpClient } from '@/features/onboarding/installer/cameraLink/tcpClient';
import { useStackNavigation } from '@/features/onboarding/installer/hooks/useStackNavigation';
import { ActionButton } from '@/ui/controls/ActionButton';
import { TextField } from '@/ui/controls/TextField';
import { Typography } from '@/ui/text/Typography';

/** In the order in which the camera takes them. */
const FIELDS = ['H1', 'H2', 'D'] as const;
type Field = (typeof FIELDS)[number];

/** Whole centimetres from 1 to 1000, without a leading zero. */
const isHeight = (text = '') => /^([1-9]\d{0,2}|1000)$/.test(text);

export function HeightInputForm() {
  const navigation = useStackNavigation();
  // A field has a value, and is judged, once it has been changed, left or submitted.
  const [values, setValues] = useState<Partial<Record<Field, string>>>({});

  const submit = () => {
    setValues({ H1: '', H2: '', D: '', ...values });
    const heights = FIELDS.map((field) => values[field]);
    if (!heights.every(isHeight)) return;
    tcpClient.send(`set-camera-height-${heights.join('-')}`);
    navigation.navigate('LiveFeedScreen');
  };

  return (
    <View style={styles.form}>
      <Typography semiBold size={17} style={styles.heading}>
        Set height H1, H2 and D
      </Typography>
      {FIELDS.map((field) => (
        <TextField
          key={field}
          label={`${field} (in cm) (required)*`}
          keyboardType="number-pad"
          value={values[field] ?? ''}
          onChangeText={(text) => setValues((before) => ({ ...before, [field]: text }))}
          onBlur={() => setValues((before) => ({ [field]: '', ...before }))}
          isInvalid={values[field] !== undefined && !isHeight(values[field])}
          hint={
            <Typography size={14} color="danger" aria-live="polite" style={styles.message}>
              {values[field] === '' ? `${field} is required` : ''}
            </Typography>
          }
        />
      ))}
      <View style={styles.action}>
        <ActionButton label="Confirm & Preview" onPress={submit} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, padding: 12 },
  heading: { marginBottom: 8 },
  message: { height: 22, lineHeight: 22 },
  action: { marginTop: 'auto' },
});
