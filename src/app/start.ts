import 'expo';
import 'react-native-gesture-handler';
// Modules run when they are first used, which for this one would be too late.
import './launch/splashScreen';
import { LogBox } from 'react-native';
import { registerAppPopups } from '#/popups/popupRegistry';
import { createStores } from './createStores';
import { watch } from './devTools/watch';
import { App } from './root/App';
import { runApp } from './root/runApp';

// They would cover the app; the console has the same.
LogBox.ignoreAllLogs();
const { appStore } = createStores();
registerAppPopups();
appStore.start();
void watch();
runApp(App);
