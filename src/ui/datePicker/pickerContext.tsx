/*
 * Holds what the user has chosen in the picker and turns it into one reported period at Submit.
 * The screen calls the state hook once and provides its result; the pages read it through the
 * context and write back with their choices. Submit works out the value, calls the opener's
 * callback, tracks an event and goes back, in that order.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { createContext, useContext, useRef, useState } from 'react';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useTranslation } from '@/i18n';
import { showSnackbar } from '@/ui/controls/snackbar';
import { shownText } from '@/ui/text/shownText';
import { initialSectionValues, initialTabValues, sectionValue, tabValue } from './customRange';
import { PRESET_TABS, type Preset, presetValue } from './presets';

const CUSTOM_EVENT = 'AppV2: Date Picker- Tab-CustomSection';

/** The state of one opening of the picker, which its pages share. */
export function useDatePickerValues() {
  const { params } = useRoute<RouteProp<RouteParamList, 'DateRangePickerScreen'>>();
  const {
    timeEnabled = false,
    futureDisabled = false,
    customTabEnabled = false,
    disableDay = false,
  } = params;
  const rules = { timeEnabled, futureDisabled };
  const navigation = useNavigation();
  const mixpanel = useMixpanel();
  const { t } = useTranslation();

  /** Moves on with every choice, so that all pages show ranges of the same moment. */
  const [now, setNow] = useState(() => new Date());
  // Undefined until the user chooses something; Submit then closes the picker without reporting.
  const [choice, setChoice] = useState<Preset | 'custom'>();
  // Filled on the first render only. With the custom tab, the opener's passed range is not used.
  const [customValues, setCustomValues] = useState(() =>
    customTabEnabled ? initialTabValues(now) : initialSectionValues(params.passedTime, now),
  );
  // A ref, because a second tap can come before the next render and would still see the old state.
  const isClosing = useRef(false);

  const choose = (next: Preset | 'custom') => {
    setNow(new Date());
    setChoice(next);
  };

  const getLabel = ({ key }: Preset) =>
    shownText(key, { translatable: true, lowerBeforeTranslate: true, capitalize: true }, t);

  // Takes the moment of Submit and not the shown one, so "last 15 minutes" chosen at 10:00 and
  // sent at 10:05 starts at 9:50.
  function getChosenValue(submittedAt: Date) {
    if (choice === 'custom')
      return (customTabEnabled ? tabValue : sectionValue)(customValues, rules, submittedAt);
    return choice && presetValue(choice, getLabel(choice), futureDisabled, submittedAt);
  }

  const onSubmitPress = () => {
    // A second tap would go back once more and close the opener.
    if (isClosing.current) return;
    const value = getChosenValue(new Date());
    // Only a custom range can come out empty here. Returning before the closing mark is set lets
    // the user correct it and submit again.
    if (choice && !value) {
      showSnackbar(t('invalid date'));
      return;
    }
    isClosing.current = true;
    if (value) {
      params.onValueChange(value);
      // A custom choice is in no tab's presets, so it falls back to the custom event.
      const tab = PRESET_TABS.find(({ presets }) => presets.some((preset) => preset === choice));
      mixpanel?.track(tab?.event ?? CUSTOM_EVENT);
    }
    if (navigation.canGoBack()) navigation.goBack();
  };

  return {
    rules,
    customTabEnabled,
    disableDay,
    now,
    /** The preset that is on. */
    preset: choice === 'custom' ? undefined : choice,
    choose,
    getLabel,
    customValues,
    setCustomValues,
    onSubmitPress,
  };
}

/**
 * The undefined default is what lets the hook below notice a page outside the provider.
 */
const DatePickerContext = createContext<ReturnType<typeof useDatePickerValues> | undefined>(undefined);

export const DatePickerProvider = DatePickerContext.Provider;

export function useDatePickerContext() {
  const values = useContext(DatePickerContext);
  if (!values) throw new Error('Only the pages of the date-range picker share its state');
  return values;
}
