import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BaseStyle } from '#/core/device/layout';
import { ChevronLeft, ChevronRight } from '#/ui/icons';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, spaces } from '#/ui/theme';
import type { Reader } from './Reader';

const INK = '#677183';
const PALE = '#B7C0CF';

export const Toolbar = observer(function Toolbar({ reader }: { reader: Reader }) {
  const isOnFirstPage = reader.index === 0;
  const back = isOnFirstPage ? PALE : INK;
  const forth = reader.isOnLastPage ? PALE : INK;
  return (
    <View style={styles.bar}>
      <Touchable
        onPress={() => reader.setDrawerOpen(true)}
        style={[BaseStyle.row, styles.button, styles.first]}
      >
        <SizedPicture source="mobile/database/reader/catalogue.png" width={16} />
        <Text style={styles.label}>目录</Text>
      </Touchable>
      <Touchable
        disabled={isOnFirstPage}
        onPress={() => reader.previous()}
        style={[BaseStyle.row, styles.button]}
      >
        <ChevronLeft size={16} color={back} />
        <Text style={[styles.label, { color: back }]}>上一页</Text>
      </Touchable>
      <Touchable onPress={() => reader.next()} style={[BaseStyle.row, styles.button]}>
        <Text style={[styles.label, { color: forth }]}>下一页</Text>
        <ChevronRight size={16} color={forth} />
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 40,
    paddingHorizontal: spaces.xs,
    backgroundColor: colors.white,
  },
  button: { gap: spaces.xs, paddingHorizontal: spaces.l },
  first: { marginRight: 'auto' },
  label: { fontSize: 14, lineHeight: 20, color: INK },
});
