import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { QueryClient } from '@tanstack/react-query';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { registerRootComponent } from 'expo';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { CardList } from './CardList';

const Stack = createNativeStackNavigator();
const queryClient = new QueryClient();
const persister = createAsyncStoragePersister({ storage: AsyncStorage });

/** What the libraries cost by themselves: one screen, inside the same providers as the app's. */
registerRootComponent(() => (
  <PersistQueryClientProvider client={queryClient} persistOptions={{ persister }}>
    <SafeAreaProvider>
      <GestureHandlerRootView>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="cards" component={CardList} />
          </Stack.Navigator>
        </NavigationContainer>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  </PersistQueryClientProvider>
));
