import { StyleSheet } from 'react-native';
import { Divider } from '@/ui/controls/Divider';

/** A line on a page that spaces its parts itself; the title is a translation key. */
export const Rule = ({ title }: { title?: string }) => (
  <Divider title={title} isTitleCapitalize style={styles.rule} />
);

const styles = StyleSheet.create({ rule: { marginTop: 0 } });
