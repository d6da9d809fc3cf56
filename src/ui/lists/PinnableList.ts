/** Android's own list gets no swipes once a pinned bar has carried it out of its parents' bounds. */
export { FlatList as PinnableList } from 'react-native-gesture-handler';
