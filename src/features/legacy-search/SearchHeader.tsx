import { StyleSheet } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { HeaderFrame } from '#/ui/header/HeaderFrame';
import { HeaderMenu } from '#/ui/header/HeaderMenu';
import { ChevronLeft, Search, Share2 } from '#/ui/icons';
import { useLayer } from '#/ui/layers/useLayer';
import { useGoBack } from '#/ui/page/useGoBack';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

type Props = { keyword: string; onPressRight: () => void };

/** Over results: the searched word, which leads to a new search, and a menu to share them. */
export function SearchHeader({ keyword, onPressRight }: Props) {
  const goBack = useGoBack();
  const menu = useLayer();
  return (
    <HeaderFrame barStyle="dark-content">
      <HeaderButton label="返回" onPress={goBack} style={styles.back}>
        <ChevronLeft size={28} strokeWidth={1.75} color={colors.title} />
      </HeaderButton>
      <Touchable
        onPress={() => newRouteTo(addressTo('search', { keywords: keyword }))}
        style={styles.box}
      >
        <Search size={15} color={colors.faint} />
        <Text numberOfLines={1} style={[styles.word, !keyword && styles.placeholder]}>
          {keyword || '请搜索你感兴趣的大学'}
        </Text>
      </Touchable>
      <HeaderButton label="分享" onPress={() => menu.open()} style={styles.share}>
        <Share2 size={21} strokeWidth={1.75} color={colors.title} />
      </HeaderButton>
      <HeaderMenu layer={menu} onShare={onPressRight} isRecorded={false} />
    </HeaderFrame>
  );
}

const styles = StyleSheet.create({
  back: { width: 52, marginLeft: -PD_20 },
  share: { width: 52, marginRight: -PD_20 },
  box: {
    flex: 1,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: radii.pill,
    backgroundColor: '#F0F1F5CC',
  },
  word: { flex: 1, fontSize: 14, color: colors.title },
  placeholder: { color: colors.faint },
});
