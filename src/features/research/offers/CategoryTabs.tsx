import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '#/ui/theme';
import { BarTabs } from '../shared/BarTabs';
import { hasNews, type Marker, readSeenMarkers, storeSeenMarker } from './seenMarkers';

type Props = {
  names: readonly string[];
  markers: readonly Marker[];
  current: number;
  onPress: (index: number) => void;
};

/** A red dot marks a category that has changed since the student last opened it. */
export function CategoryTabs({ names, markers, current, onPress }: Props) {
  const [seen, setSeen] = useState<readonly Marker[]>();
  const [tapped, setTapped] = useState<number[]>([]);
  useEffect(() => void readSeenMarkers().then(setSeen), []);

  const press = (index: number) => {
    setTapped([...tapped, index]);
    void storeSeenMarker(index, markers[index]);
    onPress(index);
  };

  return (
    <BarTabs
      names={names}
      current={current}
      onPress={press}
      hasDot={(index) =>
        seen !== undefined && !tapped.includes(index) && hasNews(index, seen, markers)
      }
      bar={
        <LinearGradient
          colors={[colors.brand, colors.white]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.bar}
        />
      }
      look={styles}
    />
  );
}

const styles = StyleSheet.create({
  row: { height: 44 },
  name: { fontSize: 14, color: colors.text },
  current: { fontSize: 16, fontWeight: '600', color: colors.title },
  bar: { position: 'absolute', bottom: 5, width: 40, height: 5, borderRadius: 3 },
});
