import Animated from 'react-native-reanimated';

/** The list for rows that come by the dozen. It takes animated scroll handlers too. */
export const LongList = Animated.FlatList;
