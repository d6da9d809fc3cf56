import { StyleSheet, View } from 'react-native';
import { PD_20, WIDTH } from '#/core/device/layout';
import { Clock } from '../icons';
import { CacheImage } from '../pictures/CacheImage';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';

type CaseNews = {
  title_news: string;
  cuniv_news?: string | null;
  cmajr_news?: string | null;
  detail_news?: string | null;
  logo_univ?: string | null;
  univrank_news?: string | null;
  time_news?: string | null;
};

/** An admission case as older lists show it. */
export function CaseItem({ data, onPress }: { data: CaseNews; onPress: () => void }) {
  const { title_news, cuniv_news, cmajr_news, detail_news, logo_univ } = data;
  const student = [cuniv_news && `${cuniv_news}，`, cmajr_news && `${cmajr_news}，`, detail_news];
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={styles.line}>
        <View style={styles.head}>
          <View style={styles.texts}>
            <Text numberOfLines={1} style={styles.title}>
              {title_news}
            </Text>
            <Text numberOfLines={1} style={styles.student}>
              {student.filter(Boolean).join('')}
            </Text>
          </View>
          <View style={styles.ring}>
            <CacheImage
              key={logo_univ}
              source={{ uri: logo_univ }}
              style={styles.logo}
              resizeMode="contain"
            />
          </View>
        </View>
        <View style={styles.foot}>
          <Text numberOfLines={1} style={styles.rank}>
            {data.univrank_news}
          </Text>
          <Clock size={12} color="#BFBFBF" />
          <Text style={styles.small}>{data.time_news}</Text>
        </View>
      </View>
    </Touchable>
  );
}

const small = { fontSize: 12, lineHeight: 17, color: '#BFBFBF' } as const;

const styles = StyleSheet.create({
  row: { paddingLeft: PD_20, backgroundColor: colors.white },
  line: {
    paddingVertical: 14,
    paddingRight: PD_20,
    gap: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  texts: { flexShrink: 1, maxWidth: WIDTH - 100, gap: 4 },
  title: { fontSize: 16, lineHeight: 22, color: colors.title },
  student: { fontSize: 13, lineHeight: 18, color: colors.faint },
  ring: {
    width: 45,
    height: 45,
    borderRadius: 22.5,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    overflow: 'hidden',
  },
  logo: { width: '100%', height: '100%' },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  rank: { ...small, flex: 1 },
  small,
});
