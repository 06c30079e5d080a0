/*
 * Puts an alert's details in one tab and its recordings in a second one. The alert's type decides
 * whether the second tab shows images or video. Failed details are handled in two places:
 * CameraTabs replaces all tabs while the alert has no values, and VideoTab offers a retry when no
 * recording is known.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { useMixpanelForTabs } from '@/core/analytics/useMixpanelForTabs';
import type { OpenedAlert } from '@/features/monitoring/alerts/hooks/useOpenedAlert';
import { getArtefactKeys, getVideoAlert } from '@/features/monitoring/alerts/media/videoAlert';
import { useTranslation } from '@/i18n';
import { forCapitals } from '@/i18n/letterCase';
import { useTopTabOptions } from '@/ui/controls/useTopTabOptions';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { ImageSwiper } from '../media/ImageSwiper';
import { VideoPlayerComponent } from '../media/VideoPlayerComponent';
import { AlertFooter } from './AlertFooter';

/**
 * The keys are the route names which the screens below must use. Of the images and video routes,
 * one is registered at a time.
 */
const Tabs = createMaterialTopTabNavigator<{
  DetailsComponents: undefined;
  ImagesDetails: undefined;
  VideoDetails: undefined;
}>();

/** The videos don't play on behind the other tab. */
function VideoTab({ alert: { record, details, retryDetails } }: { alert: OpenedAlert }) {
  // Built from the record and the details together, so recordings that are already known still
  // play when the details have failed. The retry appears only if there are no artefact keys
  // either.
  const video = getVideoAlert(record, details);
  // Without focus this is false and React renders nothing, which unmounts the player. The hook is
  // called on each render, since nothing before it returns early.
  return (
    useIsFocused() && (
      <>
        {retryDetails && getArtefactKeys(video).length === 0 ? (
          <EmptyStateInfographic hasFailed onTryAgain={retryDetails} />
        ) : (
          <VideoPlayerComponent alert={video} />
        )}
        <AlertFooter />
      </>
    )
  );
}

/** The details of a camera alert beside what the camera recorded. */
export function CameraTabs({ alert, children }: { alert: OpenedAlert; children: ReactNode }) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { screenListeners } = useMixpanelForTabs();
  const options = useTopTabOptions();
  const { data, retryDetails } = alert;
  // A list row learns its driver and its recordings from the details; without them it would deny having either.
  if (retryDetails && !data.alert_values)
    return <EmptyStateInfographic hasFailed onTryAgain={retryDetails} />;
  // The screens use render callbacks, so a new alert or new children reach them whenever the
  // navigator renders. Swiping is off, and backBehavior "none" keeps the back button from stepping
  // through tabs. For images the fallback is by ??, so an empty list in the first field is taken
  // as it is and alert_values isn't asked.
  return (
    <Tabs.Navigator
      backBehavior="none"
      initialLayout={{ width }}
      screenListeners={screenListeners}
      screenOptions={{ ...options, swipeEnabled: false }}
    >
      <Tabs.Screen name="DetailsComponents" options={{ title: forCapitals(t('Details')) }}>
        {() => children}
      </Tabs.Screen>
      {data.alert_type === 'unverified_driver' ? (
        <Tabs.Screen name="ImagesDetails" options={{ title: forCapitals(t('Images')) }}>
          {() => (
            <ImageSwiper
              images={data['alert_log_unverified_driver.images'] ?? data.alert_values?.images ?? []}
            />
          )}
        </Tabs.Screen>
      ) : (
        <Tabs.Screen name="VideoDetails" options={{ title: forCapitals(t('Video')) }}>
          {() => <VideoTab alert={alert} />}
        </Tabs.Screen>
      )}
    </Tabs.Navigator>
  );
}
