import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { LogBox } from 'react-native';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { getConfig, setConfig } from '@/core/config/configStore';
import { isZeltBuild } from '@/core/env/variants';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { LoginForm } from '../components/LoginForm';
import { ZeltLoginForm } from '../components/ZeltLoginForm';
import { createLoginModule } from '../module';
import { resumeSession } from '../resumeSession';

export function LoginScreen() {
  const [modules] = useState(() => [createLoginModule()]);
  const analytics = useMixpanel();

  useEffect(() => LogBox.ignoreAllLogs(), []);

  // Not at the logout itself: the home screens are still mounted then, and would fetch the account's data again.
  useEffect(() => setConfig({ account: null, accountConfig: null, accountId: null }), []);

  // If a failed start has left the session saved, a link over the form restores it: closing the link leads home.
  useFocusEffect(
    useCallback(() => {
      const { user } = getConfig();
      if (user) resumeSession(user, analytics);
    }, [analytics]),
  );

  return <ModuleLoader modules={modules}>{isZeltBuild ? <ZeltLoginForm /> : <LoginForm />}</ModuleLoader>;
}
