import {
  createNavigationContainerRef,
  DefaultTheme,
  type NavigationAction,
  NavigationContainer,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { onDeclinedBackButton } from '@/platform/backButton';
import { hideSplashScreen } from '@/platform/splashScreen';
import { AppTheme } from '@/ui/theme/appTheme';
import { Providers } from '../Providers';
import { actionLog } from './actionLog';
import { StoryList } from './StoryList';
import { StoryView } from './StoryView';
import { cameraInstructionsStories } from './stories/cameraInstructionsStories';
import { configTextStories } from './stories/configTextStories';
import { imagePickerAndUploaderStories } from './stories/imagePickerAndUploaderStories';
import { mJpegViewerStories } from './stories/mJpegViewerStories';
import { myButtonStories } from './stories/myButtonStories';
import { swingAnimationStories } from './stories/swingAnimationStories';
import type { Story } from './story';

/** In the order of the list. */
const GROUPS = [
  myButtonStories,
  cameraInstructionsStories,
  configTextStories,
  imagePickerAndUploaderStories,
  mJpegViewerStories,
  swingAnimationStories,
];

type CatalogueRoutes = Record<string, undefined>;

const Stack = createStackNavigator<CatalogueRoutes>();
const navigationRef = createNavigationContainerRef<CatalogueRoutes>();
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: AppTheme.colors.background } };

const routeOf = ({ title, name }: Story) => `${title} / ${name}`;

/** The catalogue has none of the app's screens. */
function logNavigation({ type, payload }: NavigationAction): void {
  actionLog.record(
    payload && 'name' in payload ? `asked for the screen ${payload.name}` : `asked for ${type}`,
  );
}

/** Shows single components outside the app's navigation, with everything else that a screen finds above it. */
export function CatalogueRoot() {
  useEffect(() => {
    hideSplashScreen();
    return onDeclinedBackButton(() => navigationRef.canGoBack() && navigationRef.goBack());
  }, []);

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={{ enabled: false }}
      onUnhandledAction={logNavigation}
    >
      <Providers>
        <SafeAreaView edges={['bottom']} style={styles.fill}>
          <Stack.Navigator screenOptions={{ cardStyle: styles.fill, headerTitleStyle: styles.title }}>
            <Stack.Screen name="Stories">
              {({ navigation }) => (
                <StoryList groups={GROUPS} onChoose={(story) => navigation.navigate(routeOf(story))} />
              )}
            </Stack.Screen>
            {GROUPS.flat().map((story) => (
              <Stack.Screen key={routeOf(story)} name={routeOf(story)}>
                {() => <StoryView story={story} />}
              </Stack.Screen>
            ))}
          </Stack.Navigator>
        </SafeAreaView>
      </Providers>
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  title: { fontFamily: AppTheme.fonts.medium.fontFamily, fontWeight: 'normal', fontSize: 18 },
});
