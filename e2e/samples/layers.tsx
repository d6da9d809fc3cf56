import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { toast } from '#/core/toast';
import { Layer } from '#/ui/layers/Layer';
import { useBackPress } from '#/ui/layers/useBackPress';
import { useLayer } from '#/ui/layers/useLayer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';
import { Button } from './parts/Button';

/** Layers over each other, of every motion, and who gets the back key. */
export function Sample() {
  const dialog = useLayer<string>();
  const sheet = useLayer();
  const menu = useLayer();
  const [text, setText] = useState('');
  const [log, setLog] = useState<string[]>([]);
  const note = (entry: string) => setLog((entries) => [...entries, entry]);

  useModalLock('sample-dialog', dialog.isOpen);
  useBackPress(() => {
    note('页面收到返回');
    return true;
  });

  return (
    <Page title="浮层">
      <Button label="对话框" onPress={() => dialog.open('确定要删除吗？')} />
      <Button label="底部面板" onPress={() => sheet.open()} />
      <Button label="顶部菜单" onPress={() => menu.open()} />
      <Text aria-label="记录">{log.join(', ')}</Text>

      <Layer
        isOpen={dialog.isOpen}
        onBackdrop={dialog.close}
        onBack={dialog.close}
        onHidden={() => note('对话框已隐藏')}
      >
        <View style={styles.card}>
          <Text>{dialog.value}</Text>
          <ScreenName />
          <Button label="打开面板" onPress={() => sheet.open()} />
          <Button label="提示" onPress={() => toast.info('已复制')} />
          <Button label="确定" onPress={dialog.close} />
        </View>
      </Layer>
      <Layer
        isOpen={sheet.isOpen}
        motion="rise"
        liftForKeyboard
        onBackdrop={sheet.close}
        onBack={sheet.close}
        onHidden={() => note('面板已隐藏')}
      >
        <View style={styles.sheet}>
          <TextInput value={text} onChangeText={setText} placeholder="备注" style={styles.input} />
          <Text>{`写了${text.length}个字`}</Text>
          <Button label="提示" onPress={() => toast.info('已复制')} />
          <Button label="完成" onPress={sheet.close} />
        </View>
      </Layer>
      <Layer isOpen={menu.isOpen} motion="drop" onBackdrop={menu.close}>
        <View style={styles.menu}>
          <Button label="收起" onPress={menu.close} />
        </View>
      </Layer>
    </Page>
  );
}

/** Only inside a screen does the navigator know these. */
function ScreenName() {
  const { name } = useRoute();
  const navigation = useNavigation();
  return <Text>{`${name} ${navigation.isFocused()}`}</Text>;
}

const styles = StyleSheet.create({
  card: { width: 300, padding: 20, borderRadius: 8, backgroundColor: 'white' },
  sheet: {
    padding: 20,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: 'white',
  },
  input: { height: 44, paddingHorizontal: 12, borderRadius: 8, backgroundColor: '#F7F9FC' },
  menu: {
    paddingTop: 40,
    paddingBottom: 12,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: 'white',
  },
});
