/*
 * Explains the British boards on a page of fixed text. ABOUT gives a card to each entry, and RULES
 * fills one last card with the four boards. The texts live in the two objects, whose keys are
 * headings and React keys at once.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/**
 * Object.entries keeps the order written here, since no key is a plain integer. The last card has
 * its 04 written by hand below, so another entry here means renumbering it.
 */
const ABOUT = {
  '01、覆盖热门专业学科':
    '本排行榜包括社科、商科、工科、理科大类的热申榜、录取榜、慎申榜、易申榜，具体涵盖经济、金融、金工金数、商业分析、会计、市场营销、管理、计算机、电气电子、机械工程、土木工程、化工、交通运输、教育、传播学、法律、社会学、国际关系、公共政策、心理学、影视、物理、化学、数学、生物、数据科学等60个细分专业的申录榜单。',
  '02、官方真实数据来源':
    '依据英国《信息自由法》，公民享有向公共机构索取记录信息的权利。该数据为Orvane留学通过官方问询平台、联系英国各院校招生办公室所获的申请与录取数据。',
  '03、定期更新维护':
    '排行榜会根据相应院校及专业每一个申请季的官方申请数据，综合计算、更新榜单排名。',
};

/**
 * Text for the reader, which nothing here computes. By the third rule, 31 applicants with a rate
 * of 9% qualify, and 30 applicants do not. UkAccepted draws the rows in the order they arrive and
 * applies none of these limits itself.
 */
const RULES = {
  热申榜: '依据官方公布的当季总申请数，倒序排出当季申请人数最多的10个专业；',
  录取榜: '依据官方公布的当季总录取数，倒序排出当季发录取数最多的10个专业；',
  慎申榜:
    '仅当季申请人数>30人且录取率<10%的专业才能进慎申榜，依据官方公布的录取率，升序排出当季申请难度最高的10个专业；',
  易申榜:
    '仅当季申请人数>50人的专业才能进易申榜，依据官方公布的录取率，降序排出当季申请难度最低的10个专业。',
};

/** Where the British boards come from, and the rule of each. */
export const Explan = () => (
  <Page header={<HeaderV2 title="榜单说明" style={styles.header} />}>
    <View style={styles.sky}>
      <ScrollView contentContainerStyle={styles.cards}>
        {Object.entries(ABOUT).map(([title, text]) => (
          <Card key={title} title={title}>
            <Text style={styles.text}>{text}</Text>
          </Card>
        ))}
        <Card title="04、具体榜单说明">
          {Object.entries(RULES).map(([board, rule]) => (
            <View key={board}>
              <Text style={styles.board}>{board}</Text>
              <View style={styles.bar} />
              <Text style={styles.text}>{rule}</Text>
            </View>
          ))}
        </Card>
        <BottomSafeSpacer backgroundColor="transparent" />
      </ScrollView>
    </View>
  </Page>
);

/**
 * The ribbon comes before the title and so lies behind it; without it the white title would vanish
 * on the white card. It runs from -22 to 44, so its middle at 11 is that of a title of one line,
 * 22 high.
 */
const Card = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <View>
      <SizedPicture
        source="orv-mp-taro/samecase/explan-title-bg.png"
        width={190}
        height={66}
        contentFit="contain"
        style={styles.ribbon}
      />
      <Text style={styles.title}>{title}</Text>
    </View>
    {children}
  </View>
);

/**
 * The ribbon's box reaches 4 beyond the card on the left (14 - 18) and at the top (18 - 22), so
 * the card must not clip its content. The header's blue is nearly the one the gradient starts
 * with, and the two run into each other.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: '#CAE3FF' },
  sky: {
    flex: 1,
    backgroundImage:
      'linear-gradient(180deg, #c9e2ff, rgba(205, 228, 255, 0.86), rgba(205, 228, 255, 0))',
  },
  cards: { gap: 16, padding: PD_20 },
  card: {
    gap: 16,
    padding: 14,
    paddingTop: 18,
    borderRadius: 5,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px #2C5AA01F',
  },
  ribbon: { position: 'absolute', top: -22, left: -18 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '600', color: colors.white },
  text: { fontSize: 13, lineHeight: 22, color: colors.text },
  board: { fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: colors.title },
  bar: { width: 45, height: 3, marginBottom: 6, backgroundColor: '#2b85fa' },
});
