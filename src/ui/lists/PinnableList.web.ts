export { FlatList as PinnableList } from 'react-native';
