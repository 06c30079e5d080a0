import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface ImageWithLoadingProps {
  source: { uri?: string };
  accessibilityLabel?: string;
  /** Its size and shape. */
  style?: StyleProp<ViewStyle>;
}

/** A person's photo over a neutral figure, which stays when there is none or it fails to load. */
export function ImageWithLoading({ source: { uri }, accessibilityLabel, style }: ImageWithLoadingProps) {
  const { colors } = useAppTheme();
  const [settledUri, setSettledUri] = useState<string>();
  const settle = () => setSettledUri(uri);
  return (
    <View style={[styles.frame, { backgroundColor: colors.lightBackground }, style]}>
      <MaterialCommunityIcons name="account" size={36} color={colors.lightgrey} />
      {uri ? (
        <Image
          source={{ uri }}
          accessibilityLabel={accessibilityLabel}
          style={StyleSheet.absoluteFill}
          onLoad={settle}
          onError={settle}
        />
      ) : null}
      {uri && uri !== settledUri ? (
        <ActivityIndicator color={colors.primary} style={StyleSheet.absoluteFill} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
