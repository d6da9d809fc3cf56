import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fitToRoom, type Room } from './fitToRoom';

type Props = Room & {
  /** It needs a width of its own. A function gets the scale, for what must come out at a given size. */
  children: ReactNode | ((scale: number) => ReactNode);
};

/** Lays its content out at its natural size and takes up only the room of the shrunk drawing. */
export function Fitted({ children, ...room }: Props) {
  const [natural, setNatural] = useState<{ width: number; height: number }>();
  const { scale, width, height } = fitToRoom(
    natural?.width ?? room.room,
    natural?.height ?? 600,
    room,
  );
  return (
    // At a broken height the ground would shine through below it.
    <View style={[styles.box, { width, height: Math.ceil(height) }]}>
      <View
        onLayout={({ nativeEvent }) => setNatural(nativeEvent.layout)}
        style={[styles.content, { opacity: natural ? 1 : 0, transform: [{ scale }] }]}
      >
        {typeof children === 'function' ? children(scale) : children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center' },
  content: { position: 'absolute', top: 0, left: 0, transformOrigin: 'left top' },
});
