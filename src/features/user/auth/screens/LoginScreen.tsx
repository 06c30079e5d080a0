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

  // Here and not in the logout: home screens that still stood would ask for the account's data anew.
  useEffect(() => setConfig({ account: null, accountConfig: null, accountId: null }), []);

  return <ModuleLoader modules={modules}>{isZeltBuild ? <ZeltLoginForm /> : <LoginForm />}</ModuleLoader>;
}
