import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { withNextFact } from '@/features/customers/payments/facts';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const FACT_DURATION = 10_000;

export function DidYouKnowText() {
  const { colors } = useAppTheme();
  const [cycle, setCycle] = useState(() => withNextFact([]));
  useEffect(() => {
    const timer = setInterval(() => setCycle(withNextFact), FACT_DURATION);
    return () => clearInterval(timer);
  }, []);
  return (
    <View style={styles.box}>
      <MaterialCommunityIcons name="lightbulb-on-outline" size={60} color={colors.major} />
      <Typography semiBold size={18}>
        Did you know?
      </Typography>
      <Typography semiBold size={15} color="muted_text" style={styles.fact}>
        {cycle.at(-1)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 4,
    padding: 14,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: '#e9e9e9',
    backgroundColor: '#f6f6f6',
  },
  fact: { minHeight: 40, textAlign: 'center' },
});
