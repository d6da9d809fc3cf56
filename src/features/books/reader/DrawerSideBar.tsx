import { observer } from 'mobx-react-lite';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { ChevronRight } from '#/ui/icons';
import { useBackPress } from '#/ui/layers/useBackPress';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Text } from '#/ui/text/Text';
import { colors, spaces } from '#/ui/theme';
import { BookSummary } from '../BookSummary';
import { Catalogue } from '../Catalogue';
import type { HandbookDetail } from '../records';
import type { Reader } from './Reader';

const DRAWER_WIDTH = 300;

type Props = { reader: Reader; book?: HandbookDetail | null };

/** The catalogue, over the pages and the toolbar. */
export const DrawerSideBar = observer(function DrawerSideBar({ reader, book }: Props) {
  const close = () => {
    reader.setDrawerOpen(false);
    return true;
  };
  useBackPress(reader.isDrawerOpen ? close : null);
  if (!reader.isDrawerOpen) return null;

  return (
    <View style={StyleSheet.absoluteFill}>
      <Pressable role="button" aria-label="关闭目录" onPress={close} style={styles.veil} />
      <Animated.View style={sliding.drawer}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={[BaseStyle.row, BaseStyle.bottomLine, styles.book]}>
            {book && <BookSummary book={book} cover="small" />}
            <ChevronRight size={18} color={colors.faint} />
          </View>
          <Text style={styles.heading}>目录</Text>
          <Catalogue entries={book?.catalogue} marked={reader.marked} onPress={reader.openEntry} />
          <BottomSafeSpacer />
        </ScrollView>
      </Animated.View>
    </View>
  );
});

const sliding = css.create({
  drawer: {
    flex: 1,
    width: DRAWER_WIDTH,
    backgroundColor: colors.white,
    animationName: { from: { transform: [{ translateX: -DRAWER_WIDTH }] } },
    animationDuration: 200,
    animationTimingFunction: 'ease-out',
  },
});

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.veil },
  content: { padding: PD_20 },
  book: { paddingBottom: spaces.l },
  heading: {
    marginTop: spaces.l,
    fontSize: 18,
    lineHeight: 36,
    fontWeight: '600',
    color: colors.title,
  },
});
