/*
 * Shows an app with nearly no content, so that the cost of the navigation and query libraries can
 * be measured alone. `BareApp` wraps the stack in its providers, the stack holds one screen, and
 * that screen holds the tabs.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { Text } from 'react-native';

/**
 * The navigators are created once, outside the components; creating them during rendering would
 * remount their screens.
 */
const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const client = new QueryClient();

const Empty = () => <Text>Empty</Text>;

const Tabs = () => (
  <Tab.Navigator>
    {['News', 'Community', 'Garage', 'Shop', 'Profile'].map((name) => (
      <Tab.Screen
        key={name}
        name={name}
        component={Empty}
        options={{ tabBarButtonTestID: `TAB_${name.toUpperCase()}` }}
      />
    ))}
  </Tab.Navigator>
);

/** Baseline for measurements: only a stack, five empty tabs and a query client. */
export function BareApp() {
  // "News" gets the test ID "TAB_NEWS".
  return (
    <QueryClientProvider client={client}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Tabs" component={Tabs} />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>
  );
}
