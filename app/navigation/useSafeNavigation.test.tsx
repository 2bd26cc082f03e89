/*
 * Runs both hooks in a real navigation container: a stack whose first screen holds two tabs. A
 * mounted screen puts its functions into `waysBack` under its route name and passes results it
 * takes to `onResult`. The tests open routes with `open`, leave through `from`, even from a
 * covered screen, and then compare the stack.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';

import { useRouteResult, useSafeNavigation } from './useSafeNavigation';

const container = createNavigationContainerRef<Record<string, object | undefined>>();
const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const onResult = jest.fn();
/**
 * Entries outlive their screens; the next screen mounted under the same name overwrites them.
 */
const waysBack = new Map<string, ReturnType<typeof useSafeNavigation>>();

/** The test uses real route names, each with this screen. */
function Screen() {
  const { name } = useRoute();
  const wayBack = useSafeNavigation();
  // `void` drops the map that `set` returns, as an effect may return only a cleanup function.
  useEffect(() => void waysBack.set(name, wayBack), [name, wayBack]);
  useRouteResult('Onboarding', 'isStartup', (result) => onResult(name, result));
  return null;
}

const Tabs = () => (
  <Tab.Navigator tabBar={() => null} screenOptions={{ headerShown: false }}>
    <Tab.Screen name="News" component={Screen} />
    <Tab.Screen name="Garage" component={Screen} />
  </Tab.Navigator>
);

const open = (name: string, params?: object) => act(() => container.navigate(name, params));
/**
 * Lists the root stack only. The selected tab doesn't show here, so tests read it from
 * `getCurrentRoute`.
 */
const getStack = () => container.getRootState()?.routes.map(({ name }) => name);
const from = (name: string) => waysBack.get(name)!;

beforeEach(() => {
  onResult.mockClear();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Tabs" component={Tabs} />
        {['Onboarding', 'Privacy', 'Conditions', 'Lock'].map((name) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('each result is reported once to the screen below, which keeps its own parameters', () => {
  open('Onboarding', { own: 1 });
  // The key identifies this one screen instance; a second Onboarding would have another.
  const key = container.getCurrentRoute()?.key;
  for (const picks of [1, 2]) {
    open('Privacy');
    open('Conditions');
    // Both rounds send the same `false`. The second is noticed only because the first was removed
    // from the parameters.
    act(() => from('Conditions').returnTo('Onboarding', { isStartup: false }));
    expect(onResult).toHaveBeenCalledTimes(picks);
  }
  expect(getStack()).toEqual(['Tabs', 'Onboarding']);
  expect(container.getCurrentRoute()).toMatchObject({ key, params: { own: 1 } });
});

test('a tab receives a result, also the same one again', () => {
  for (const picks of [1, 2]) {
    open('Privacy');
    // Tabs mount on their first visit, so round one delivers the result to a new Garage and round
    // two to an existing one.
    act(() => from('Privacy').returnTo('Garage', { isStartup: true } as never));
    expect(onResult.mock.calls).toEqual(Array(picks).fill(['Garage', true]));
  }
  expect(getStack()).toEqual(['Tabs']);
  expect(container.getCurrentRoute()?.name).toBe('Garage');
});

test('two taps close one screen', () => {
  open('Privacy');
  open('Conditions');
  const { close } = from('Conditions');
  // Both presses use the same `close` within one `act`. The first removes Conditions; the second
  // finds it unfocused and must not close Privacy as well.
  act(() => [close, close].forEach((press) => press()));
  expect(getStack()).toEqual(['Tabs', 'Privacy']);
});

test('a screen under the lock closes only after the unlock', () => {
  open('Privacy');
  open('Lock');
  // Privacy is covered by Lock, so the move is only stored and the stack stays as it is.
  act(() => from('Privacy').returnTo('Garage'));
  expect(getStack()).toEqual(['Tabs', 'Privacy', 'Lock']);
  // Closing Lock focuses Privacy, which then makes its stored move and leaves the stack too.
  act(() => from('Lock').close());
  expect(getStack()).toEqual(['Tabs']);
});
