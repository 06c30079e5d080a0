import type { ComponentType } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { Typography, type TypographyProps } from '@/ui/text/Typography';
import { NetworkErrorIllustration } from './illustrations/NetworkErrorIllustration';
import { NoAlertsIllustration } from './illustrations/NoAlertsIllustration';
import { NoDataIllustration } from './illustrations/NoDataIllustration';
import { NoNotificationsIllustration } from './illustrations/NoNotificationsIllustration';
import { NoReportsIllustration } from './illustrations/NoReportsIllustration';
import { NoSearchResultsIllustration } from './illustrations/NoSearchResultsIllustration';
import { NoVehiclesIllustration } from './illustrations/NoVehiclesIllustration';
import type { PictogramProps } from './illustrations/pictogram';

interface Pictogram {
  Illustration: ComponentType<PictogramProps>;
  /** Of the whole height, at most. */
  share: DimensionValue;
  marginBottom: number;
}

const PICTOGRAMS = {
  alerts: { Illustration: NoAlertsIllustration, share: '20%', marginBottom: 40 },
  network: { Illustration: NetworkErrorIllustration, share: '25%', marginBottom: 20 },
  notifications: { Illustration: NoNotificationsIllustration, share: '20%', marginBottom: 40 },
  reports: { Illustration: NoReportsIllustration, share: '20%', marginBottom: 35 },
  search: { Illustration: NoSearchResultsIllustration, share: '20%', marginBottom: 35 },
  vehicles: { Illustration: NoVehiclesIllustration, share: '20%', marginBottom: 35 },
  noData: { Illustration: NoDataIllustration, share: '35%', marginBottom: 0 },
} satisfies Record<string, Pictogram>;

interface EmptyStateInfographicProps {
  type?: keyof typeof PICTOGRAMS;
  /** Takes only the room of its content. */
  disableFullscreen?: boolean;
  /** The request has failed: picture and texts say so in place of the type's and the caller's, and `onTryAgain` should repeat it. */
  hasFailed?: boolean;
  /** A translation key in any case. */
  title?: string;
  /** A translation key in any case; a blank leaves the line empty. */
  subtitle?: string;
  onTryAgain?: () => void;
  titleProps?: TypographyProps;
}

/** Stands in for a list or report that is empty or failed to load. */
export function EmptyStateInfographic({
  hasFailed = false,
  type = 'noData',
  disableFullscreen = false,
  title,
  subtitle,
  onTryAgain,
  titleProps,
}: EmptyStateInfographicProps) {
  const { t } = useTranslation();
  const { Illustration, share, marginBottom } = PICTOGRAMS[hasFailed ? 'network' : type];
  return (
    <View testID="empty-state-infographic" style={[styles.area, !disableFullscreen && styles.fullscreen]}>
      <View
        style={[
          styles.picture,
          disableFullscreen ? styles.ownHeight : [styles.sharedHeight, { maxHeight: share }],
          { marginBottom },
        ]}
      >
        <Illustration width="100%" height="100%" />
      </View>
      <Typography translatable lowerBeforeTranslate capitalize size={18} style={styles.text} {...titleProps}>
        {hasFailed ? 'something went wrong' : title || 'no data found'}
      </Typography>
      <Typography
        translatable
        lowerBeforeTranslate
        capitalize
        size={12}
        // One that moves the title moves both lines.
        style={titleProps?.style ?? styles.text}
      >
        {hasFailed ? ' ' : subtitle || 'try adjusting filters'}
      </Typography>
      {onTryAgain && (
        <Button mode="text" contentStyle={styles.button} onPress={onTryAgain}>
          {t('try again')}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', paddingTop: 10 },
  fullscreen: { flexGrow: 1, flexShrink: 1 },
  picture: { width: '80%' },
  ownHeight: { height: 180 },
  // Where a list has little room it grows with its content: a picture as high as its width allows would push the texts
  // out of sight on a phone held sideways.
  sharedHeight: { height: 100, flexGrow: 1 },
  text: { top: -25, textAlign: 'center' },
  button: { height: 44 },
});
