import 'expo';
import 'react-native-gesture-handler';
import { App } from './App';
import { createStores } from './createStores';
import { runApp } from './runApp';

createStores().appStore.start();
runApp(App);
