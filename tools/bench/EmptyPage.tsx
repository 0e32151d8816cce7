/*
 * Registers a stack navigator with a single screen that draws one word, inside the gesture,
 * safe-area and navigation containers. main.ts waits for that word and sets the client's start
 * against this one.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

const Stack = createNativeStackNavigator();

/** What a start costs at the very least: the client's libraries and one empty screen. */
function EmptyPage() {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Empty" component={EmptyScreen} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

/**
 * EmptyPage may name this constant above its declaration, because its body runs only after the
 * module has been evaluated.
 */
const EmptyScreen = () => <Text>Venlora</Text>;

registerRootComponent(EmptyPage);
