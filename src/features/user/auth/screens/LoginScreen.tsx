import { useEffect, useState } from 'react';
import { LogBox } from 'react-native';
import { setConfig } from '@/core/config/configStore';
import { isZeltBuild } from '@/core/env/variants';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { LoginForm } from '../components/LoginForm';
import { ZeltLoginForm } from '../components/ZeltLoginForm';
import { createLoginModule } from '../module';

export function LoginScreen() {
  const [modules] = useState(() => [createLoginModule()]);

  useEffect(() => LogBox.ignoreAllLogs(), []);

  // Not at the logout itself: the home screens are still mounted then, and would fetch the account's data again.
  useEffect(() => setConfig({ account: null, accountConfig: null, accountId: null }), []);

  return <ModuleLoader modules={modules}>{isZeltBuild ? <ZeltLoginForm /> : <LoginForm />}</ModuleLoader>;
}
