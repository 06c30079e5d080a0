/*
 * Drives the whole way of a link, from the platform's url event through the store to the opened
 * screen, with only the entity API mocked. A link is delivered by openLink, and its exchange stays
 * pending until the test calls answer with the same token. That lets a test place a newer link or
 * a step back between question and answer. The expectations read the route stack and the text of
 * the details screen.
 */
import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { navigationRef } from '@/core/navigation/navigation';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { store } from '@/core/store/store';
import { getEntityDetailsByTokenAPI } from '@/features/data/entity/api/entityDetails';
import { createEntityModule } from '@/features/data/entity/module';
import { platformDouble } from '@/platform/browser/platformDouble';
import { ThemeWrapper } from '@/ui/theme/renderWithTheme';
import { useDeepLinking } from '../hooks/useDeepLinking';
import { createDeepLinkingModule } from '../module';
import { LinkingScreen } from './LinkingScreen';

jest.mock('@/features/data/entity/api/entityDetails');

/** A stack without transitions. */
function PlainStack(props: { children: ReactNode; initialRouteName?: string }) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  // Draws every route of the stack, so a covered screen stays mounted, and a screen unmounts only
  // when its route is removed.
  return <NavigationContent>{state.routes.map(({ key }) => descriptors[key]?.render())}</NavigationContent>;
}
const Stack = createNavigatorFactory(PlainStack)();
/**
 * Writes the params out as text, so a test can search for a vehicle tag such as "truck two".
 */
const Details = () => <Text>{JSON.stringify(navigationRef.getCurrentRoute()?.params)}</Text>;

function App({ firstRoute }: { firstRoute: 'SplashScreen' | 'MainDrawer' }) {
  useDeepLinking();
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator initialRouteName={firstRoute}>
        <Stack.Screen name="SplashScreen">{() => null}</Stack.Screen>
        <Stack.Screen name="MainDrawer">{() => null}</Stack.Screen>
        <Stack.Screen name="LinkingScreen" component={LinkingScreen} />
        <Stack.Screen name="ModalNavigator" component={Details} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

function Root(props: Parameters<typeof App>[0]) {
  // The initializer keeps the same module objects through every render of Root.
  const [modules] = useState(() => [createDeepLinkingModule(), createEntityModule()]);
  return (
    <ThemeWrapper>
      <Provider store={store}>
        <ModuleLoader modules={modules}>
          <App {...props} />
        </ModuleLoader>
      </Provider>
    </ThemeWrapper>
  );
}

/** The answers to exchanges, given when the test says so. */
const answers = new Map<string, () => void>();
// Each exchange stores its resolver under its token instead of answering. The record has no type,
// so getDestination sends it to AlertDetailsScreen.
beforeEach(() => {
  answers.clear();
  jest.mocked(getEntityDetailsByTokenAPI).mockImplementation(
    ({ tempToken }) =>
      new Promise((resolve) =>
        answers.set(tempToken, () =>
          resolve({
            result: { entity_id: tempToken, entity_details: { vehicle_tag: `truck ${tempToken}` } },
          }),
        ),
      ),
  );
});

const openLink = async (token: string) => {
  await act(async () => platformDouble.deliver('url', `https://app.marsolv.example/x?temp_token=${token}`));
  // The exchange reaches the API only after several asynchronous steps. Without this wait, answer
  // could find no resolver and would silently do nothing.
  await waitFor(() => expect(answers.has(token)).toBe(true));
};
const answer = (token: string) => act(async () => answers.get(token)?.());
const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

// The second link ends the wait for the first, so the answer to "one" is dropped although it
// arrives first. The details then replace the linking screen, which leaves two routes.
test('of two links the newer one opens, over what was on screen', async () => {
  render(<Root firstRoute="MainDrawer" />);
  await openLink('one');
  await openLink('two');
  await answer('one');
  await answer('two');
  expect(screen.getByText(/truck two/)).toBeOnTheScreen();
  expect(openRoutes()).toEqual(['MainDrawer', 'ModalNavigator']);
});

// Going back unmounts the linking screen, and the cleanup of its effect ends the wait before the
// answer comes.
test('whoever goes back is not taken to the link after all', async () => {
  render(<Root firstRoute="MainDrawer" />);
  await openLink('one');
  await act(async () => navigationRef.goBack());
  await answer('one');
  expect(openRoutes()).toEqual(['MainDrawer']);
});

// From the splash screen the stack is reset rather than added to, so nothing remains beneath the
// details.
test('a link takes the place of the splash screen', async () => {
  render(<Root firstRoute="SplashScreen" />);
  await openLink('one');
  await answer('one');
  expect(openRoutes()).toEqual(['ModalNavigator']);
});
