import {
  NavigationContainer,
  NavigationIndependentTree,
  type NavigatorScreenParams,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { DateRangePickerScreen } from '@/ui/datePicker/DateRangePickerScreen';
import type { DatePickerOptions, DatePickerParams, DateRangeValue } from '@/ui/datePicker/datePickerOptions';
import { useDatePicker } from '@/ui/datePicker/useDatePicker';
import { getStandardDateString } from '@/ui/dates/standardDates';
import { Typography } from '@/ui/text/Typography';
import { AppTheme } from '@/ui/theme/appTheme';
import { CatalogueSection } from './CatalogueSection';

type ModalParams = { DateRangePickerScreen: DatePickerParams };
type RootParams = { Openers: undefined; ModalNavigator: NavigatorScreenParams<ModalParams> };

const Root = createStackNavigator<RootParams>();
const Modal = createStackNavigator<ModalParams>();

/** The date-range picker with the options of its openers, and what it hands back. */
export function Dates() {
  return (
    <NavigationIndependentTree>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Root.Navigator screenOptions={{ headerShown: false, cardStyle: styles.card }}>
          <Root.Screen name="Openers" component={Openers} />
          <Root.Screen name="ModalNavigator" component={ModalNavigator} />
        </Root.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  );
}

function ModalNavigator() {
  const { t } = useTranslation();
  return (
    <Modal.Navigator
      screenOptions={{
        title: t('Select Date Range'),
        headerTitleStyle: styles.title,
        cardStyle: styles.card,
      }}
    >
      <Modal.Screen name="DateRangePickerScreen" component={DateRangePickerScreen} />
    </Modal.Navigator>
  );
}

const OPENERS: Record<string, DatePickerOptions> = {
  'Days only': {},
  'With times': { timeEnabled: true },
  'Until now': { timeEnabled: true, futureDisabled: true },
  'Without day tab': { disableDay: true },
  'Custom tab': { timeEnabled: true, customTabEnabled: true },
};

function Openers() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {Object.entries(OPENERS).map(([title, options]) => (
        <Opener key={title} title={title} options={options} />
      ))}
    </ScrollView>
  );
}

function Opener({ title, options }: { title: string; options: DatePickerOptions }) {
  const [value, setValue] = useState<DateRangeValue>();
  const { openDatePicker } = useDatePicker({ ...options, passedTime: value });
  return (
    <CatalogueSection title={title}>
      <Button mode="outlined" onPress={() => openDatePicker(setValue)}>
        {value?.timeString ?? title}
      </Button>
      {value && (
        <Typography>
          {[value.startTime, value.endTime]
            .map((time) => getStandardDateString(time, undefined, { showSeconds: true }))
            .join(' → ')}
        </Typography>
      )}
    </CatalogueSection>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1 },
  title: { fontFamily: AppTheme.fonts.medium.fontFamily },
  page: { flex: 1, backgroundColor: 'white' },
  content: { padding: 20, width: '100%', maxWidth: 520, alignSelf: 'center' },
});
