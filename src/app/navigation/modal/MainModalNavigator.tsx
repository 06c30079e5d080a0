/*
 * Builds a stack from the registry's 'modal' rows inside a safe area painted with the theme's
 * background. Each row brings its component and may add a header and a slide from the bottom,
 * while `guardScreen` serves as the layout around the screens. The rows are read during render, so
 * they must be registered by then.
 */
import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import { StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { getRoutesIn } from '@/core/navigation/routeRegistry';
import type { HeaderLook } from '@/core/navigation/routeRows';
import { useTranslation } from '@/i18n';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { guardScreen } from '../guardScreen';
import { MainModalHeader } from './MainModalHeader';

const Stack = createStackNavigator<RouteParamList>();

export function MainModalNavigator() {
  const { colors } = useAppTheme();
  const { t } = useTranslation();

  const line: ViewStyle = { borderBottomWidth: 1, borderBottomColor: colors.border };
  // The `Record` type makes a new `HeaderLook` fail to compile until it has a style here.
  const looks: Record<HeaderLook, ViewStyle> = {
    raised: { ...line, boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)' },
    flat: { borderBottomWidth: 0 },
    flatWithLine: line,
  };

  return (
    <SafeAreaView style={[styles.fill, { backgroundColor: colors.background }]}>
      <Stack.Navigator screenOptions={{ cardStyle: styles.fill }} screenLayout={guardScreen}>
        {getRoutesIn('modal').map(({ name, component, header, fromBottom }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            options={({ route: { params } }) => ({
              headerShown: header !== undefined,
              // The title is worked out from the route's current params. A row without a header
              // has `headerShown` false.
              header: () =>
                header && <MainModalHeader title={header.title(t, params)} style={looks[header.look]} />,
              ...(fromBottom ? TransitionPresets.ModalSlideFromBottomIOS : {}),
            })}
          />
        ))}
      </Stack.Navigator>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
