import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppBar } from '@/ui/controls/AppBar';
import { BarButton } from '@/ui/controls/BarButton';
import { Typography } from '@/ui/text/Typography';

interface Header {
  hasBackButton?: boolean;
  end?: ReactNode;
}

/** The options that give one of the installer's routes its header. */
export const headerOptions = (
  title: string,
  { hasBackButton = true, end }: Header = {},
): StackNavigationOptions => ({
  headerShown: true,
  headerMode: 'screen',
  header: ({ navigation }) => (
    <AppBar
      start={
        hasBackButton && <BarButton icon="arrow-left" label="Back" onPress={() => navigation.goBack()} />
      }
      title={
        <Typography size={19} numberOfLines={1} accessibilityRole="header">
          {title}
        </Typography>
      }
      end={end}
      style={styles.bar}
    />
  ),
});

const styles = StyleSheet.create({ bar: { boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)' } });
