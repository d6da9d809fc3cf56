import { ScrollView, StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { contentUrl } from '#/core/addresses/contentUrl';
import { PD_20 } from '#/core/device/layout';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { useVisit } from '#/ui/page/useVisit';
import { AutoImage } from '#/ui/pictures/AutoImage';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { ListPage } from './ListPage';

/** What stands between two stars is bold. */
const ANSWERS = {
  '什么是英澳院校List？':
    'List是英国、澳大利亚名校针对中国本科院校制定的*内部认可名单*。名单把国内院校分成若干档，每一档对应不同的均分要求，*本科院校不在名单内的申请者大多会被直接拒绝*。\n英国大学大多会公布明确的名单；澳洲八大虽不公开名单，也会按院校层次设置隐性门槛。因此，List是申请英澳硕士最关键的一道门槛。',
  '所有院校都有List吗？':
    '*并不是所有院校都有List。*不过，QS排名前100的英澳大学大多有自己的名单，例如*伦敦大学学院、爱丁堡大学、曼彻斯特大学、华威大学*。',
  '不在List内还能申请吗？':
    '*可以申请，但成功率较低。*\n院校设置List，是为了在第一轮就从众多申请者中完成筛选。\nQS排名靠前的大学（如*“王爱曼华”*）不缺生源，多数专业几乎不会考虑名单之外的申请者，所以申请前一定要先确认自己的本科院校是否在目标院校的名单内。\n*这些大学的部分冷门专业要求相对宽松，名单之外的学生也有机会获得录取。*\n排名稍靠后的大学对名单执行得不那么严格，更看重申请者的*综合实力与背景*。',
};

/** What the lists are that British and Australian universities keep of Chinese ones. */
export function ListExplain() {
  useVisit(PageNames.ListExplain);
  return (
    <ListPage title="英澳院校申请要求说明" backdrop="assets/list_desc_bg.png">
      <ScrollView contentContainerStyle={styles.cards}>
        {Object.entries(ANSWERS).map(([question, answer], index) => (
          <View key={question} style={styles.card}>
            <AutoImage
              alt={question}
              source={{ uri: contentUrl(`assets/list_desc_tiltle${index + 1}-1.png`) }}
              height={45}
              style={styles.heading}
            />
            <Text style={styles.text}>
              {answer.split('*').map((run, place) =>
                place % 2 ? (
                  <Text key={run} style={styles.bold}>
                    {run}
                  </Text>
                ) : (
                  run
                ),
              )}
            </Text>
          </View>
        ))}
        <BottomSafeSpacer backgroundColor="transparent" />
      </ScrollView>
    </ListPage>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 24, padding: PD_20 },
  card: {
    padding: 16,
    paddingTop: 48,
    borderRadius: radii.l,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px #2C5AA014',
  },
  heading: { position: 'absolute', top: -6, left: -6, width: 230, height: 45 },
  text: { fontSize: 13, lineHeight: 23, textAlign: 'justify', color: colors.text },
  bold: { fontWeight: 'bold', color: colors.title },
});
