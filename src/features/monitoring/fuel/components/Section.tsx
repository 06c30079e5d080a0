import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Title } from '@/ui/controls/Title';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface SectionProps {
  /** A translation key. */
  title?: string;
  beside?: ReactNode;
  children: ReactNode;
  testID?: string;
}

/** A white block of a tank's tab. */
export function Section({ title, beside, children, testID }: SectionProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.section}>
      <View style={styles.heading}>
        {title ? <Title translate>{title}</Title> : null}
        {beside}
      </View>
      {children}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  section: { marginTop: 8, padding: 15, paddingBottom: 10, backgroundColor: colors.background },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
}));
