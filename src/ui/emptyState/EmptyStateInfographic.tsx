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
  height: DimensionValue;
  marginBottom: number;
}

const PICTOGRAMS = {
  alerts: { Illustration: NoAlertsIllustration, height: '20%', marginBottom: 40 },
  network: { Illustration: NetworkErrorIllustration, height: '25%', marginBottom: 20 },
  notifications: { Illustration: NoNotificationsIllustration, height: '20%', marginBottom: 40 },
  reports: { Illustration: NoReportsIllustration, height: '20%', marginBottom: 35 },
  search: { Illustration: NoSearchResultsIllustration, height: '20%', marginBottom: 35 },
  vehicles: { Illustration: NoVehiclesIllustration, height: '20%', marginBottom: 35 },
  noData: { Illustration: NoDataIllustration, height: '35%', marginBottom: 0 },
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
  const { Illustration, height, marginBottom } = PICTOGRAMS[hasFailed ? 'network' : type];
  return (
    <View testID="empty-state-infographic" style={[styles.area, !disableFullscreen && styles.fullscreen]}>
      {/* A share of the height means nothing in a view that is as high as its content. */}
      <View style={[styles.picture, { height: disableFullscreen ? CONTENT_HEIGHT : height, marginBottom }]}>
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

const CONTENT_HEIGHT = 180;

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', paddingTop: 10 },
  fullscreen: { flex: 1 },
  picture: { width: '80%' },
  text: { top: -25, textAlign: 'center' },
  button: { height: 44 },
});
