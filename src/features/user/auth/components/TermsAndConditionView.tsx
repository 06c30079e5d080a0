/*
 * Draws the sentence about accepting the terms at login, with the terms themselves as a link. The
 * row wraps, so a long translation moves the link to the next line.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import type { ColorRole } from '@/ui/theme/appTheme';
import { TERMS_URL } from '../legalDocuments';
import { LinkText } from './LinkText';

interface Props {
  /**
   * Colours the leading text alone; the link isn't given it.
   */
  textColor?: ColorRole;
  alignCenter?: boolean;
}

export function TermsAndConditionView({ textColor, alignCenter = false }: Props) {
  return (
    <View style={[styles.row, alignCenter && styles.centred]}>
      <Typography translate size={13} color={textColor}>
        by_logging_in
      </Typography>
      <LinkText label="terms_and_condition" url={TERMS_URL} translate size={13} style={styles.link} />
    </View>
  );
}

/**
 * The link's padding adds 28 to its touch height, and the two margins of -14 take the same 28 off
 * the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  // Room for a finger around a line that keeps its height.
  link: { paddingVertical: 14, marginVertical: -14 },
  centred: { justifyContent: 'center' },
});
