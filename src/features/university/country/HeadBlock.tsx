/*
 * Draws the top of a country's page: a background picture, the name as a picture, ename as text,
 * and a row of totals that can be tapped. The totals are first gathered as data and then drawn by
 * one map, so there can be three to five of them in columns of equal width. Taps go out through
 * links, and nothing is loaded or kept here.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { HEIGHT_HEADER, PD_14, WIDTH } from '#/core/device/layout';
import { isSet } from '#/core/values/isSet';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { CountryHomeData } from './CountryHomeData';
import type { CountryLinks } from './countryLinks';

/** The country's name and its totals, on its picture. */
export function HeadBlock({ country, links }: { country: CountryHomeData; links: CountryLinks }) {
  const { totalarticle, totalreport } = country;
  // An unset total is spread as an empty array, so it leaves no gap: with totalarticle but no
  // totalreport there are four columns. The labels are also the React keys and must differ.
  const totals = [
    { label: '学校', count: country.totaluniv, unit: '所', open: links.findTab },
    { label: '专业', count: country.totalmajor, unit: '个', open: links.findTab },
    { label: '案例', count: country.totalnews, unit: '个', open: links.findTab },
    ...(isSet(totalarticle)
      ? [{ label: '资讯', count: totalarticle, unit: '篇', open: links.articles }]
      : []),
    ...(isSet(totalreport)
      ? [{ label: '录取报告', count: totalreport, unit: '份', open: links.reports }]
      : []),
  ];
  // The background comes first and is positioned absolutely, so the rest is drawn over it and its
  // height pushes nothing down.
  return (
    <View style={styles.block}>
      <Image source={country.header_bg} priority="high" style={styles.ground} />
      <Image
        source={country.header_name}
        priority="high"
        contentFit="contain"
        style={styles.name}
      />
      <Text style={styles.english}>{country.ename}</Text>
      <View style={styles.totals}>
        {totals.map(({ label, count, unit, open }) => (
          <Touchable key={label} onPress={open} style={styles.total}>
            <Text style={styles.count}>
              {count}
              <Text style={styles.small}>{unit}</Text>
            </Text>
            <Text style={styles.small}>{label}</Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * With single lines of text the block is HEIGHT_HEADER + 169 high, 21 less than the background.
 * The picture thus runs on beneath the panel and shows behind its rounded corners of 16; a lower
 * background would leave them bare.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: HEIGHT_HEADER + 14, paddingBottom: 30 },
  ground: {
    position: 'absolute',
    top: 0,
    width: WIDTH,
    height: HEIGHT_HEADER + 190,
    backgroundColor: '#2B4076',
  },
  // As wide as the page, so that the picture keeps its own proportions without being measured.
  name: { width: WIDTH - 2 * PD_14, height: 31 },
  english: { marginTop: 6, fontSize: 14, lineHeight: 20, color: colors.white },
  totals: { flexDirection: 'row', marginTop: 22, paddingHorizontal: PD_14, width: WIDTH },
  total: { flex: 1, alignItems: 'center' },
  count: { fontSize: 20, lineHeight: 28, fontWeight: '700', color: colors.white },
  small: { fontSize: 12, lineHeight: 18, fontWeight: '400', color: colors.white },
});
