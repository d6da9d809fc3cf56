import { NativeModules, TurboModuleRegistry } from 'react-native';

/** A module that the native project was built with. Expo Go has none of the app's own. */
export const platformModule = (name: string): object | undefined =>
  TurboModuleRegistry.get(name) ?? NativeModules[name] ?? undefined;
