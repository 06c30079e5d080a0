/*
 * Lays out the picker and owns its state for as long as the screen is mounted. The values from the
 * hook steer the layout here and go through the provider to the preset pages and the custom range,
 * so a choice made in one place shows in the others. Submit stands outside the tabs and sends
 * whatever is chosen at that moment, whichever tab is open.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { forCapitals } from '@/i18n/letterCase';
import { Button } from '@/ui/controls/Button';
import { TabPage } from '@/ui/controls/TabPage';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { CustomTimePage } from './CustomTimePage';
import { CustomTimeSection } from './CustomTimeSection';
import type { DatePickerParams } from './datePickerOptions';
import { PresetPage } from './PresetPage';
import { DatePickerProvider, useDatePickerValues } from './pickerContext';
import { PRESET_TABS } from './presets';

/**
 * Merges this route into the app's shared parameter types. It works on types alone and leaves
 * nothing at run time.
 */
declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    DateRangePickerScreen: DatePickerParams;
  }
}

/**
 * Created once, outside the component: a navigator made during render would be a new component
 * type each time, and the tabs would remount and forget which one is open.
 */
const Tab = createMaterialTopTabNavigator();

/** Ready-made ranges on tabs, a custom range below them, and Submit. */
export function DateRangePickerScreen() {
  const styles = useStyles();
  const { t } = useTranslation();
  // The state is made here and not read from the context, since the provider is rendered below and
  // reading it at this level would throw.
  const values = useDatePickerValues();
  const { rules, disableDay, customTabEnabled, onSubmitPress } = values;
  // Turning the phone renders again with new sizes, so the layout changes while the choice stays.
  // At 800 by 360 the two areas stand side by side, unless the custom range has its own tab.
  const { width, height } = useWindowDimensions();
  // A phone on its side has no height for the custom range under the tabs.
  const isSideBySide = width > height && !customTabEnabled;
  // An entry is a route name or false, and false matches no tab. Without options the set holds
  // TimeScreen and false, which leaves day, week and month.
  const hidden = new Set([!rules.timeEnabled && 'TimeScreen', disableDay && 'DayScreen']);

  return (
    <DatePickerProvider value={values}>
      <View style={[styles.screen, isSideBySide && styles.sideBySide]}>
        <View style={styles.tabs}>
          <Tab.Navigator
            backBehavior="none"
            screenLayout={({ children }) => <TabPage>{children}</TabPage>}
            screenOptions={{
              tabBarScrollEnabled: true,
              tabBarItemStyle: styles.tab,
              tabBarLabelStyle: styles.tabLabel,
              tabBarActiveTintColor: styles.activeTab.color,
              tabBarInactiveTintColor: styles.inactiveTab.color,
              tabBarIndicatorStyle: styles.indicator,
              sceneStyle: styles.scene,
            }}
          >
            {PRESET_TABS.filter(({ name }) => !hidden.has(name)).map(({ name, title, presets }) => (
              <Tab.Screen key={name} name={name} options={{ title: forCapitals(t(title)) }}>
                {() => <PresetPage presets={presets} />}
              </Tab.Screen>
            ))}
            {customTabEnabled && (
              <Tab.Screen
                name="CustomTimeScreen"
                options={{ title: forCapitals(t('custom')) }}
                component={CustomTimePage}
              />
            )}
          </Tab.Navigator>
        </View>
        <View
          style={[styles.lowerArea, !customTabEnabled && (isSideBySide ? styles.half : styles.roomForRange)]}
        >
          {!customTabEnabled && (
            <ScrollView contentContainerStyle={styles.custom}>
              <CustomTimeSection />
            </ScrollView>
          )}
          <Button
            mode="contained"
            buttonColor={styles.submit.backgroundColor}
            style={styles.submit}
            contentStyle={styles.submitContent}
            onPress={onSubmitPress}
          >
            {t('submit')}
          </Button>
        </View>
      </View>
    </DatePickerProvider>
  );
}

/**
 * The tabs and the lower area share the height 1 to 0.6. At 480 high the lower area would get 180,
 * so its minimum lifts it to 244 and the tabs keep 236. Side by side, both have flex 1 and split
 * the width evenly. The two tab colours are read out for the navigator's options and not applied
 * as styles.
 */
const useStyles = makeThemedStyles(({ colors, fonts }) => ({
  screen: { flex: 1, backgroundColor: colors.greySearchColor },
  sideBySide: { flexDirection: 'row' },
  half: { flex: 1 },
  tabs: { flex: 1 },
  scene: { backgroundColor: colors.greySearchColor },
  tab: { width: 80 },
  tabLabel: {
    fontFamily: fonts.medium.fontFamily,
    fontSize: 10,
    letterSpacing: 1,
    textTransform: 'uppercase',
  },
  inactiveTab: { color: colors.muted_text },
  activeTab: { color: colors.link },
  indicator: { backgroundColor: colors.link },
  lowerArea: { flex: 0.6, justifyContent: 'flex-end' },
  // On a small phone the area's share of the height would cut the range's end off.
  roomForRange: { minHeight: 244 },
  custom: { padding: 12 },
  submit: { margin: 15, borderRadius: 10, backgroundColor: colors.link },
  submitContent: { height: 44 },
}));
