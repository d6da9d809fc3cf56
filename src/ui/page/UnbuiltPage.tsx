import { useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { HEIGHT_NAVBAR, HEIGHT_STATUSBAR } from '#/core/layout';
import { ChevronLeft } from '#/ui/icons';

/** Stands in for a screen that is still to come, so that every address opens something. */
export function UnbuiltPage() {
  const { name } = useRoute();
  const navigation = useNavigation();
  const isTab = navigation.getParent() !== undefined;

  return (
    <View style={styles.page}>
      <View style={styles.header}>
        {!isTab && (
          <Pressable
            role="button"
            aria-label="返回"
            onPress={navigation.goBack}
            style={styles.back}
          >
            <ChevronLeft color="#303030" size={26} />
          </Pressable>
        )}
        <Text style={styles.title}>{name}</Text>
      </View>
      <View style={styles.body}>
        <Text style={styles.note}>页面建设中</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  header: {
    height: HEIGHT_NAVBAR + HEIGHT_STATUSBAR,
    paddingTop: HEIGHT_STATUSBAR,
    justifyContent: 'center',
    alignItems: 'center',
  },
  back: { position: 'absolute', left: 8, bottom: 0, padding: 9 },
  title: { fontSize: 17, fontWeight: '600', color: '#303030' },
  body: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  note: { fontSize: 14, color: '#9A9A9A' },
});
