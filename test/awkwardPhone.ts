import { Dimensions } from 'react-native';

/** 1080 pixels at a density of 2.75, as many phones have. A whole number would hide widths that don't add up. */
const size = { width: 1080 / 2.75, height: 2400 / 2.75, scale: 2.75, fontScale: 1 };

// Imported before all else, because modules read the size while they load.
Dimensions.set({ window: size, screen: size });
