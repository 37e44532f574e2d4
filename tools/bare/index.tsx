// One text on the libraries that the app starts with: what `npm run bench` measures the app against.
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {QueryClient, QueryClientProvider} from '@tanstack/react-query';
import axios from 'axios';
import {createStore} from 'effector';
import {useUnit} from 'effector-react';
import {registerRootComponent} from 'expo';
import {useForm} from 'react-hook-form';
import {Text} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Svg} from 'react-native-svg';

/**
 * Made once, outside the component: a navigator or a query client made anew at each drawing would
 * lose its screens' state or its cache.
 */
const Stack = createNativeStackNavigator();
const client = new QueryClient();
const $text = createStore('Один текст');

/**
 * Takes its text from the store, so effector runs for it. The form's result is dropped and axios
 * gives only its version: that is enough to load both libraries at start.
 */
const OneText = () => {
  const text = useUnit($text);
  useForm();
  return (
    <Animated.View>
      <Text>{text}</Text>
      <Svg width={1} height={1} aria-label={axios.VERSION} />
    </Animated.View>
  );
};

// The navigator must lie within the navigation container. With a single screen, that one is shown
// first, without any address or press.
registerRootComponent(() => (
  <SafeAreaProvider>
    <GestureHandlerRootView>
      <QueryClientProvider client={client}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="one" component={OneText} />
          </Stack.Navigator>
        </NavigationContainer>
      </QueryClientProvider>
    </GestureHandlerRootView>
  </SafeAreaProvider>
));
