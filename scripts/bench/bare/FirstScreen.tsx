import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import axios from 'axios';
import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { PaperProvider } from 'react-native-paper';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { getTimeZone } from '@/platform/device';
import { BareCards, type BareVehicle } from './BareCards';

/** What the app waits for on its way to the first screen; `npm run bench` puts it into the page. */
declare const awaitedRequests: {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: string;
}[];

const Stack = createStackNavigator();
const Drawer = createDrawerNavigator();
const store = configureStore({ reducer: (state: object = {}) => state });

/** Of the last answer; for a parent user its accounts, drawn as cards of the same kind. */
let vehicles: BareVehicle[] = [];

async function sendAwaitedRequests(): Promise<void> {
  // Every request names the time zone, and a browser takes its time to find out: here as in the app.
  const timeZone = getTimeZone();
  for (const { body, headers, ...request } of awaitedRequests) {
    const { data } = await axios.request({
      ...request,
      headers: { ...headers, 'marsolv-user-tz': timeZone },
      data: body,
    });
    vehicles = data.v ?? data.accounts;
  }
}

function Home() {
  return (
    <View style={{ flex: 1 }}>
      <Pressable accessibilityRole="button" accessibilityLabel="Menu">
        <MaterialCommunityIcons name="menu" size={25} />
      </Pressable>
      <Text>Home</Text>
      <BareCards vehicles={vehicles} />
    </View>
  );
}

function Main() {
  return (
    <Drawer.Navigator screenOptions={{ headerShown: false }}>
      <Drawer.Screen name="Home" component={Home} />
    </Drawer.Navigator>
  );
}

/** The libraries of the app's first screen around the least that can be drawn with them. */
function FirstScreen() {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    sendAwaitedRequests().then(() => setIsReady(true));
  }, []);
  if (!isReady) return null;
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <PaperProvider>
          <BottomSheetModalProvider>
            <Provider store={store}>
              <NavigationContainer>
                <Stack.Navigator screenOptions={{ headerShown: false }}>
                  <Stack.Screen name="Main" component={Main} />
                </Stack.Navigator>
              </NavigationContainer>
            </Provider>
          </BottomSheetModalProvider>
        </PaperProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

registerRootComponent(FirstScreen);
