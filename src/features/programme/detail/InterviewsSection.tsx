/*
 * Lists reports of interviews, each with its writer, season and text, below a general description.
 * Some reports are clipped for guests and covered by a fade that leads to the login. Whether one
 * is clipped follows from the user's token and the report's own mark, both read while rendering,
 * so no state is kept here.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { useUserStore } from '#/core/state/useStores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { SectionBox } from '#/ui/detail/SectionBox';
import { SmallTag } from '#/ui/detail/SmallTag';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { folded } from '../cards/FoldedText';
import { ProgrammeHtml } from '../cards/ProgrammeHtml';
import type { Interview } from '../records';
import type { SectionProps } from './SectionProps';

/**
 * The first colour is the page colour with an alpha of 00 added, which needs colors.page to be a
 * hex colour of six digits. Fading from the same colour avoids the grey tint that a transparent
 * black could bring.
 */
const FADE = [`${colors.page}00`, colors.page, colors.page] as const;

/**
 * As an observer it renders again when the user's info changes, so a login opens the clipped
 * reports without a reload.
 */
export const InterviewsSection = observer(function InterviewsSection(props: SectionProps) {
  const { base, mianshi } = props.info;
  const isGuest = !useUserStore().info?.token;
  // The report's id goes along as related_id, to tell which one led to the login.
  const logIn = ({ id_mianshi: related_id }: Interview) => {
    props.postAnalyticsData({ button_id: ClickTypes.Login, related_id, module_name: '面经内容' });
    newRouteTo('login');
  };

  return (
    <SectionBox title="面试经验">
      <ProgrammeHtml html={base?.mianshi_desc} />
      {mianshi?.map((one) => {
        // Number lets the mark be 2 or '2'. Any other value, or a missing one, leaves the report
        // open to guests.
        const isHidden = isGuest && Number(one.majrshow_mianshi) === 2;
        // The cover comes after the text, so it is drawn on top and takes taps anywhere on the
        // clipped part. Of the 80 points in height the fade uses 70%, or 56, and the 24 solid ones
        // below hold the label, whose line is 20 high.
        return (
          <View key={one.id_mianshi} style={styles.card}>
            <View style={styles.row}>
              <SizedPicture source={one.avatar} width={48} style={styles.avatar} />
              <View style={styles.rest}>
                <View style={styles.row}>
                  <Text style={styles.name}>{one.name}</Text>
                  <SmallTag text={one.season} />
                </View>
                <Text style={styles.subTitle}>{one.sub_title}</Text>
              </View>
            </View>
            <View style={styles.row}>
              <View style={styles.bar} />
              <Text style={styles.name}>面经内容</Text>
            </View>
            <View style={isHidden && styles.clipped}>
              <Text style={folded.text}>{one.content_mianshi}</Text>
              {isHidden && (
                <Touchable
                  activeOpacity={1}
                  onPress={() => logIn(one)}
                  style={StyleSheet.absoluteFill}
                >
                  <LinearGradient colors={FADE} locations={[0, 0.7, 1]} style={styles.cover}>
                    <Text style={styles.expand}>展开全部</Text>
                  </LinearGradient>
                </Touchable>
              )}
            </View>
          </View>
        );
      })}
    </SectionBox>
  );
});

const styles = StyleSheet.create({
  card: { gap: 8, marginTop: 10, padding: 12, borderRadius: radii.m, backgroundColor: colors.page },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rest: { flex: 1, gap: 2 },
  avatar: { borderRadius: 24 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.title },
  subTitle: { minHeight: 17, fontSize: 12, lineHeight: 17, color: colors.faint },
  bar: { width: 3, height: 12, borderRadius: 2, backgroundColor: colors.brand },
  clipped: { height: 80, overflow: 'hidden' },
  cover: { flex: 1, justifyContent: 'flex-end', alignItems: 'center' },
  expand: { fontSize: 14, lineHeight: 20, color: colors.brand },
});
