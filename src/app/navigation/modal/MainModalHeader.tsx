import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useNavigation } from '@react-navigation/native';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { resetTo } from '@/core/navigation/navigation';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface Props {
  title: string;
  /** How the bar's bottom edge looks. */
  style: StyleProp<ViewStyle>;
}

/** Title and one action: close, or home where a link or notification opened the screen and nothing lies below. */
export function MainModalHeader({ title, style }: Props) {
  const navigation = useNavigation();
  const { colors } = useAppTheme();
  const canGoBack = navigation.canGoBack();

  return (
    <View style={[styles.bar, style]}>
      <Typography semiBold size={18} numberOfLines={1} style={styles.title} accessibilityRole="header">
        {title}
      </Typography>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={canGoBack ? 'Close' : 'Home'}
        style={styles.action}
        onPress={() => (canGoBack ? navigation.goBack() : resetTo('SplashScreen'))}
      >
        <MaterialCommunityIcons name={canGoBack ? 'close' : 'home-outline'} size={24} color={colors.text} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, backgroundColor: '#fff' },
  title: { flex: 1 },
  action: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
});
