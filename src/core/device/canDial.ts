import { Linking } from 'react-native';

/** Tablets may have no telephone. */
export const canDial = (address: string): Promise<boolean> => Linking.canOpenURL(address);
