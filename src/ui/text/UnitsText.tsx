import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { highlightedRuns } from './highlightedRuns';
import { Typography } from './Typography';

interface UnitsTextProps {
  text?: string;
  /** Of the highlights; the primary colour unless given. */
  color?: string;
  style?: StyleProp<TextStyle>;
  /** Patterns, not literal words. */
  extraHighlightWords?: readonly string[];
}

/** A sentence in which every number with a unit stands out. */
export function UnitsText({ text = '', color, style, extraHighlightWords }: UnitsTextProps) {
  const { colors } = useAppTheme();
  return (
    <Typography style={style ?? styles.sentence}>
      {highlightedRuns(text, extraHighlightWords).map((run) =>
        run.isHighlighted ? (
          <Typography key={run.start} semiBold style={{ color: color ?? colors.primary }}>
            {run.text}
          </Typography>
        ) : (
          run.text
        ),
      )}
    </Typography>
  );
}

const styles = StyleSheet.create({ sentence: { width: '98%', flexWrap: 'wrap' } });
