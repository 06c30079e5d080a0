import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from '@/app/App';
import { startUp } from '@/app/startup/startUp';
import { APP_NAME } from '@/core/env/identity';

startUp();
AppRegistry.registerComponent(APP_NAME, () => App);
// The generated native projects start "main", and so does the page.
registerRootComponent(App);
