/*
 * Shows one followed programme with its length and fee, and opens its detail page on a press.
 * While the list is being managed, a remove button stands before it. The removal runs through both
 * the list and useLeaving, which also supplies the style for the row's animated view.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ClickTypes } from '#/api/analytics';
import type { FollowedProgramme } from '#/api/records/home';
import { contentUrl } from '#/core/addresses/contentUrl';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { CollectionType } from '#/ui/detail/CollectionType';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { MeRecord } from '../useMeRecord';
import { RemoveButton } from './RemoveButton';
import type { FollowedSchools } from './useFollowedSchools';
import { useLeaving } from './useLeaving';

type Props = { programme: FollowedProgramme; list: FollowedSchools; record: MeRecord };

export function ProgrammeRow({ programme, list, record }: Props) {
  const { id, major_name, edu_years, edu_fee } = programme;
  // The same item goes to list.remove and to removeFollowItem, so both mean the same programme.
  // The type is needed beside the id to say what kind of thing is followed.
  const item = { id, type: CollectionType.专业 };
  // The row hands its removal to useLeaving as a callback and gets leave in return. The button
  // doesn't call leave itself but passes it to list.remove, so the list has the say over when the
  // row goes.
  const { leavingStyle, leave } = useLeaving(() => list.removeFollowItem(item));
  const onMajorDetail = () => {
    record(ClickTypes.MajorDetail, { related_id: id });
    newRouteTo(addressTo('major', { id }));
  };

  // Boolean matters here: a bare && would hand an empty string or a 0 on to React Native, which
  // can't draw text outside a Text. The divider needs both facts, so a programme with just a fee
  // shows the fee alone, and one with neither has no second line.
  return (
    <Animated.View style={[styles.row, leavingStyle]}>
      {list.isManaged && (
        <RemoveButton name={major_name} onPress={() => list.remove(item, leave)} />
      )}
      <Touchable onPress={onMajorDetail} style={styles.programme}>
        <View style={styles.texts}>
          <View style={styles.line}>
            <View style={styles.dot} />
            <Text numberOfLines={1} style={styles.name}>
              {major_name}
            </Text>
          </View>
          {Boolean(edu_years || edu_fee) && (
            <View style={[styles.line, styles.facts]}>
              {Boolean(edu_years) && <Fact icon="shizhong.png?t=121" text={`时长 ${edu_years}`} />}
              {Boolean(edu_years && edu_fee) && <View style={styles.divider} />}
              {Boolean(edu_fee) && <Fact icon="jinbi.png" text={`学费 ${edu_fee}`} />}
            </View>
          )}
        </View>
        <Image source={contentUrl('orv-app/follow/icon_go.png')} style={styles.arrow} />
      </Touchable>
    </Animated.View>
  );
}

/**
 * Returns a fragment, so the icon and the text become direct children of the line and take their
 * spacing from its gap.
 */
const Fact = ({ icon, text }: { icon: string; text: string }) => (
  <>
    <Image source={contentUrl(`orv-app/${icon}`)} style={styles.icon} />
    <Text numberOfLines={1} style={styles.fact}>
      {text}
    </Text>
  </>
);

/**
 * The facts are indented by 11, the dot's width of 5 plus the gap of 6, so they start exactly
 * below the name. Their style follows the line style and narrows its gap to 4.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  programme: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: colors.brand },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: colors.title },
  facts: { gap: 4, paddingLeft: 11 },
  icon: { width: 12, height: 12 },
  fact: { flexShrink: 1, fontSize: 12, lineHeight: 17, color: colors.faint },
  divider: { width: 1, height: 10, marginHorizontal: 4, backgroundColor: colors.line },
  arrow: { width: 14, height: 14 },
});
