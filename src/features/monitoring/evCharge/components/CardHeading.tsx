/*
 * Lays out a card's heading as a row above a thin line, with the title on the left and room for
 * two optional extras.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** Heads a card about the battery. The title is a translation key. */
export function CardHeading({
  title,
  under,
  beside,
}: {
  title: string;
  /**
   * Shares the title's column, below it.
   */
  under?: ReactNode;
  /**
   * Pushed to the opposite edge by `space-between`; without it the title stays on the left.
   */
  beside?: ReactNode;
}) {
  const styles = useStyles();
  return (
    <View style={styles.heading}>
      <View>
        <Typography role="heading" translatable toTitleCase semiBold size={16} color="muted_text">
          {title}
        </Typography>
        {under}
      </View>
      {beside}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderColor: colors.border,
  },
}));
