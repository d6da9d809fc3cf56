/*
 * Shows a spinner while the home page loads, and otherwise an error whose refresh asks for the
 * home page again.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useHomeStore } from '#/core/state/useStores';
import { AnimatedLoading } from '#/ui/loading/AnimatedLoading';
import { LoadingError } from '#/ui/loading/LoadingError';

/** Stands in for the articles until the home page has brought their categories. */
export const NoCategories = observer(function NoCategories() {
  // `init` is called apart from its store, so it must stay bound. Reading `loading` inside the
  // observer is what redraws this.
  const { waterfall, init } = useHomeStore();
  return (
    <View style={styles.place}>
      {waterfall.loading ? (
        <AnimatedLoading />
      ) : (
        <LoadingError top={24} onRefresh={() => void init(true)} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ place: { alignItems: 'center', paddingBottom: 60 } });
