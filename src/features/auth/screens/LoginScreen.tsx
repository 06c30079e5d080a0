/*
 * Shows the login form on a themed background, inside a ModuleLoader that is handed the login
 * module.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { LoginForm } from '../components/LoginForm';
import { createLoginModule } from '../module';

export function LoginScreen() {
  const styles = useStyles();
  // The initialiser runs once per mounted screen, so ModuleLoader gets the same array on each
  // render.
  const [modules] = useState(() => [createLoginModule()]);
  return (
    <View style={styles.screen}>
      <ModuleLoader modules={modules}>
        <LoginForm />
      </ModuleLoader>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.background },
}));
