import { ScrollView, StyleSheet, View } from 'react-native';
import { stores } from '#/core/stores';
import { Page } from '#/ui/page/Page';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

/** What any screen may open over itself. */
export function Sample() {
  const { appStore } = stores;
  return (
    <Page title="浮层入口">
      <ScrollView>
        <Case name="ClueFormModal">
          <View style={styles.row}>
            <Button label="预约咨询" onPress={() => appStore.openClueForm()} />
          </View>
        </Case>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
