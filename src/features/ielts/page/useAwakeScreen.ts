import { useKeepAwake } from 'expo-keep-awake';

/** Nobody touches the phone while they speak or listen, and a phone that locks itself pauses the recording. */
export const useAwakeScreen = () => useKeepAwake(undefined, { suppressDeactivateWarnings: true });
