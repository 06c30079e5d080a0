/*
 * Shows a scrolling column of identical cards, each with a title, a date, a text, a status pill
 * and a row of icons. The texts are fixed and `RequestCard` takes no props, so neither the store
 * nor the route has a part in it. Both components call the same `useStyles`, which takes its
 * colours from the theme.
 */
import { ScrollView, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { Title } from '@/ui/controls/Title';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/**
 * The numbers set how many cards there are and serve as their keys; they don't reach the card.
 */
const SAMPLES = [1, 2, 3, 4, 5, 6, 7];
/**
 * Each name is also the React key of its button, so no name may appear twice.
 */
const ICONS = ['attachment', 'account-outline', 'eye-outline'];

/** A draft of the list of support requests, with sample cards. No screen opens it. */
export function RequestListScreen() {
  const styles = useStyles();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.cards}>
      {SAMPLES.map((sample) => (
        <RequestCard key={sample} />
      ))}
    </ScrollView>
  );
}

function RequestCard() {
  // `iconColor` is a prop and not a style, so the colour has to be read from the theme here.
  const { colors } = useAppTheme();
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Title style={styles.first}>SOME Request</Title>
        <Typography color="muted_text">7th April 2022</Typography>
      </View>
      <Typography>
        What was asked for stands here, followed by what the support team has done about it.
      </Typography>
      <View style={styles.row}>
        <View style={[styles.first, styles.pill]}>
          <Typography semiBold color="background">
            Resolved
          </Typography>
        </View>
        {ICONS.map((icon) => (
          <IconButton key={icon} icon={icon} size={20} iconColor={colors.muted_text} />
        ))}
      </View>
    </View>
  );
}

/**
 * The automatic right margin of `first` takes up the free space of a row and so pushes what
 * follows to the right edge.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { backgroundColor: colors.lightBackground },
  cards: { gap: 12, padding: 12 },
  card: { gap: 6, padding: 14, paddingBottom: 4, borderRadius: 12, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center' },
  first: { marginRight: 'auto' },
  pill: { paddingVertical: 3, paddingHorizontal: 12, borderRadius: 14, backgroundColor: colors.good },
}));
