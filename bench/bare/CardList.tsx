import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { CardStore } from './CardStore';

/** Cards of a picture and a headline in two columns. */
export const CardList = observer(function CardList() {
  const [store] = useState(() => new CardStore());
  useEffect(() => void store.load(), [store]);
  return (
    <FlatList
      data={store.cards}
      numColumns={2}
      // The feed repeats itself.
      keyExtractor={(_, index) => String(index)}
      onEndReached={store.load}
      renderItem={({ item: { pic_list, title_text } }) => (
        <View aria-label={title_text} style={styles.card}>
          <Image source={pic_list[0]} style={styles.picture} />
          <Text numberOfLines={2}>{title_text}</Text>
        </View>
      )}
    />
  );
});

const styles = StyleSheet.create({
  card: { flex: 1, height: 260, padding: 7 },
  picture: { height: 200 },
});
