import { StyleSheet } from 'react-native';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { MapPin } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';

export type BoardListItem = {
  id: number;
  cname?: string | null;
  ename?: string | null;
  cover?: string | null;
  case_count?: number | string | null;
  province?: string | null;
};

/** The results board of a Chinese university, in a list. */
export function AchievementItem({ data, onPress }: { data: BoardListItem; onPress: () => void }) {
  const uri = data.cover?.split('?')[0] ?? '';
  return (
    <Touchable onPress={onPress} style={[styles.item, BaseStyle.bottomLine]}>
      <PlainView style={styles.row}>
        <PlainView style={styles.names}>
          <PlainText numberOfLines={1} style={styles.name}>
            {data.cname}
          </PlainText>
          <PlainText numberOfLines={1} style={styles.faint}>
            {data.ename}
          </PlainText>
        </PlainView>
        <CacheImage key={uri} source={{ uri }} resizeMode="contain" style={styles.cover} />
      </PlainView>
      <PlainView style={styles.row}>
        <PlainText style={styles.count}>案例总数：{data.case_count}</PlainText>
        <MapPin size={13} color={colors.faint} />
        <PlainText style={styles.faint}>{data.province}</PlainText>
      </PlainView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { gap: 8, paddingHorizontal: PD_20, paddingVertical: 14, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  names: { flex: 1, gap: 4, marginRight: 8 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.title },
  faint: { fontSize: 13, lineHeight: 18, color: colors.faint },
  cover: { width: 45, height: 45 },
  count: { flex: 1, fontSize: 13, lineHeight: 18, color: colors.link },
});
