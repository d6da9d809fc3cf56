/*
 * Draws one row for a school or a programme, with two separate presses. The card reports a click
 * and opens the detail page, while the button inside only hands the whole row to `onPress` and
 * changes nothing here. The button's look follows `data.focused`, so it turns when the parent
 * passes a new row. As the component is memoized, that has to be a new object: a row changed in
 * place would not be redrawn by its parent.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { ChipLine } from '#/cards/ChipLine';
import { TouchableCard } from '#/cards/TouchableCard';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import type { FocusRecommendation } from '../FocusRecommendation';
import { FOCUS_ROW, ROW_GAP } from '../heights';
import { cardStyles } from './cardStyles';

type Props = {
  data: FocusRecommendation;
  /** Of the follow button. */
  onPress: (row: FocusRecommendation) => void;
};

/** A school or programme to follow. */
export const FocusRecommendItem = memo(function FocusRecommendItem({ data, onPress }: Props) {
  const { postAnalyticsData } = usePostAnalysisData(PageNames.CaseSquare);
  const { id } = data;
  // One flag drives the button's width, colours and label, so that they change together.
  const focused = isSet(data.focused);
  // `Number` lets both 1 and '1' count as a school. Anything else, a missing type included, is
  // drawn and opened as a programme.
  const isSchool = Number(data.type) === 1;

  // The reported button and the route both hang on `isSchool`, so a further kind of row needs a
  // branch in each.
  const open = () => {
    postAnalyticsData({
      button_id: isSchool ? ClickTypes.UnivDetail : ClickTypes.MajorDetail,
      related_id: id,
      module_name: '我的关注',
    });
    newRouteTo(addressTo(isSchool ? 'univ' : 'major', { id }));
  };

  // `flatMap` drops empty tags, since an empty array adds nothing: ['A', '', 'B'] gives two chips,
  // and missing `tags` give none.
  return (
    <TouchableCard onPress={open} style={[cardStyles.card, cardStyles.row, styles.card]}>
      <PlainView style={styles.emblem}>
        <SizedPicture source={data.logo} width={56} style={styles.logo} />
        <PlainText style={[styles.kind, isSchool && styles.school]}>
          {isSchool ? '学校' : '专业'}
        </PlainText>
      </PlainView>
      <PlainView style={cardStyles.block}>
        <PlainView style={cardStyles.row}>
          <PlainView style={cardStyles.wide}>
            <PlainText numberOfLines={1} style={styles.name}>
              {data.univ_name}
              {!isSchool && data.major_cname}
            </PlainText>
            <PlainText numberOfLines={1} style={cardStyles.subtitle}>
              {isSchool ? data.univ_ename : data.major_ename}
            </PlainText>
          </PlainView>
          <Touchable
            hitSlop={8}
            onPress={() => onPress(data)}
            style={[styles.button, focused ? styles.followed : null]}
          >
            <PlainText style={[styles.label, focused ? styles.followedLabel : null]}>
              {focused ? '已加入' : '+ 选校清单'}
            </PlainText>
          </Touchable>
        </PlainView>
        <ChipLine texts={(data.tags ?? []).flatMap((tag) => tag || [])} />
      </PlainView>
    </TouchableCard>
  );
});

/**
 * The kind label is centred under the 56 wide emblem: 12 on the left, 32 of label, 12 on the
 * right. It spreads `cardStyles.mark` first, so its own line height of 13 wins over the shared 12.
 */
const styles = StyleSheet.create({
  card: { height: FOCUS_ROW, marginBottom: ROW_GAP },
  emblem: { height: 56 },
  logo: { borderWidth: 1, borderColor: colors.line, borderRadius: 28 },
  kind: {
    ...cardStyles.mark,
    position: 'absolute',
    bottom: -3,
    left: 12,
    width: 32,
    lineHeight: 13,
    borderRadius: 6.5,
    overflow: 'hidden',
    backgroundColor: '#FF8A2B',
  },
  school: { backgroundColor: colors.good },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  button: {
    width: 78,
    height: 24,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.pill,
    backgroundColor: colors.brand,
  },
  followed: { width: 68, backgroundColor: '#F0F2F5' },
  label: { fontSize: 12, lineHeight: 17, color: colors.white },
  followedLabel: { color: colors.faint },
});
