/*
 * Lists 300 numbered pictures in two columns with a bare FlatList, each cell holding an image 180
 * high and a caption 90 high.
 */
import { Image } from 'expo-image';
import { FlatList, Text, View } from 'react-native';
import { contentUrl } from '#/core/contentUrl';

const data = Array.from({ length: 300 }, (_, i) => i);
export const Sample = () => (
  <FlatList
    data={data}
    numColumns={2}
    style={{ flex: 1 }}
    renderItem={({ item }) => (
      <View style={{ flex: 1, margin: 7 }}>
        <Image source={contentUrl(`campus/600x640/伦敦大学学院 ${item}.png`)} style={{ height: 180 }} />
        <Text style={{ height: 90 }}>{`picture ${item}`}</Text>
      </View>
    )}
  />
);
