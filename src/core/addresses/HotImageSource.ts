import type { ImageSourcePropType } from 'react-native';

const BADGES: Record<number, ImageSourcePropType> = {
  1: require('#/assets/searchhot_1.png'),
  2: require('#/assets/searchhot_2.png'),
  3: require('#/assets/searchhot_3.png'),
};

/** The badge of the first three places in the list of hot searches. */
export const HotImageSource = (place: number) => BADGES[place] ?? BADGES[1];
