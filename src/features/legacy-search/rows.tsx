import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { Clock, type Icon, MapPin } from '#/ui/icons';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { ResultRecord } from './records';

export type RowProps = { data: ResultRecord; onPress: () => void };

const Logo = ({ uri, size = 45 }: { uri?: string | null; size?: number }) => (
  <SizedPicture source={uri} width={size} contentFit="contain" />
);

export const UnivItem = ({ data, onPress }: RowProps) => (
  <Row
    title={data.univ_name}
    subtitle={data.univ_ename}
    picture={<Logo uri={data.univ_logo} />}
    figure={data.sort}
    note={data.city}
    onPress={onPress}
  />
);

export const MajorItem = ({ data, onPress }: RowProps) => (
  <UnivItem
    data={{
      ...data,
      univ_name: [data.univ_name, data.major_cname].join(''),
      univ_ename: data.major_ename,
    }}
    onPress={onPress}
  />
);

export const CaseItem = ({ data, onPress }: RowProps) => (
  <Row
    title={data.title_news}
    titleLines={2}
    subtitle={data.detail_news}
    picture={<Logo uri={data.logo_univ} size={61} />}
    figure={data.univrank_news}
    NoteIcon={Clock}
    note={data.time_news}
    onPress={onPress}
  />
);

export const SearchReportItem = ({ data, onPress }: RowProps) => (
  <Row
    title={data.title}
    subtitle={data.univ_ename}
    picture={
      <View style={styles.frame}>
        <Logo uri={data.pic} />
      </View>
    }
    figure={`案例总数：${data.news_count ?? 0}`}
    note={data.city}
    onPress={onPress}
  />
);

type Props = Record<'title' | 'subtitle' | 'figure' | 'note', string | null | undefined> & {
  titleLines?: 1 | 2;
  picture: ReactNode;
  NoteIcon?: Icon;
  onPress: () => void;
};

function Row({ titleLines = 1, NoteIcon = MapPin, onPress, ...parts }: Props) {
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={[styles.head, titleLines === 2 && styles.tall]}>
        <View style={styles.wide}>
          <Text numberOfLines={titleLines} style={styles.title}>
            {parts.title}
          </Text>
          <Text numberOfLines={1} style={styles.small}>
            {parts.subtitle}
          </Text>
        </View>
        {parts.picture}
      </View>
      <View style={[styles.foot, BaseStyle.bottomLine]}>
        <Text numberOfLines={1} style={[styles.small, styles.wide, styles.figure]}>
          {parts.figure}
        </Text>
        {Boolean(parts.note) && <NoteIcon size={12} color={colors.faint} />}
        <Text style={styles.small}>{parts.note}</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: 13, paddingHorizontal: PD_20, backgroundColor: colors.white },
  head: { minHeight: 47, flexDirection: 'row', alignItems: 'center', gap: 16 },
  tall: { minHeight: 65 },
  wide: { flex: 1 },
  title: { marginBottom: 3, fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.title },
  small: { fontSize: 12, lineHeight: 17, color: colors.faint },
  frame: { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  foot: { height: 35, flexDirection: 'row', alignItems: 'center', gap: 4, paddingBottom: 6 },
  figure: { color: colors.link },
});
