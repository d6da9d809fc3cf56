import { View } from 'react-native';

/** The small triangle under the middle of a chosen chip. */
export const Pointer = ({ color }: { color: string }) => (
  <View
    style={{
      position: 'absolute',
      top: '100%',
      alignSelf: 'center',
      borderWidth: 5,
      borderBottomWidth: 0,
      borderColor: 'transparent',
      borderTopColor: color,
    }}
  />
);
