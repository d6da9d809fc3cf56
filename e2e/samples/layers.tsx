import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Layer } from '#/ui/layers/Layer';
import { useBackPress } from '#/ui/layers/useBackPress';
import { useLayer } from '#/ui/layers/useLayer';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';
import { Button } from './parts/Button';

/** What no screen says aloud: whose layer it is, who gets the back key, and when a layer has gone. */
export function Sample() {
  const dialog = useLayer();
  const menu = useLayer();
  const [log, setLog] = useState<string[]>([]);
  const note = (entry: string) => setLog((entries) => [...entries, entry]);

  useBackPress(() => {
    note('页面收到返回');
    return true;
  });

  return (
    <Page title="浮层">
      <Button label="对话框" onPress={() => dialog.open()} />
      <Button label="顶部菜单" onPress={() => menu.open()} />
      <Text aria-label="记录">{log.join(', ')}</Text>

      <Layer isOpen={dialog.isOpen} onBack={dialog.close} onHidden={() => note('对话框已隐藏')}>
        <ScreenName />
      </Layer>
      <Layer isOpen={menu.isOpen} motion="drop">
        <Button label="收起" onPress={menu.close} />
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
