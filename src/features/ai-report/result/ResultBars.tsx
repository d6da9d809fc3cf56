/*
 * Draws the fixed bars of the result screen: the grouping switch in the header, the gear tabs with
 * their counts, and a foot that shows the background behind the report next to a button for
 * changing it. The switch and the tabs keep no state: the active id comes in as a prop, a press
 * hands an id back, and the mark moves once the owner passes the new one. The back button works
 * without the owner, through `useGoBack`.
 */
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { HeaderFrame } from '#/ui/header/HeaderFrame';
import { HeaderIcon } from '#/ui/header/HeaderIcon';
import { SquarePen } from '#/ui/icons';
import { useGoBack } from '#/ui/page/useGoBack';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { GEARS, LEVEL_NAMES, type Level } from '../gears';
import type { BachelorEvalReport } from '../records';
import type { Grouping } from './IndexStore';
import { GROUPING_NAMES } from './useResult';

/**
 * `Id` is this type's own parameter, not the API's type: each bar narrows it to the values it can
 * mark and hand back.
 */
type Tabs<Id> = { active: Id; onPress: (id: Id) => void };

/**
 * The back button is absolutely positioned and takes no room in the row, so the auto margins can
 * centre the switch. A press on the half that is already active is reported too.
 */
export function GroupingBar({ active, onPress }: Tabs<Grouping>) {
  const goBack = useGoBack();
  return (
    <HeaderFrame barStyle="dark-content" style={styles.clear}>
      <HeaderButton label="返回" onPress={goBack} style={styles.back}>
        <HeaderIcon name="back" isDark size={25} />
      </HeaderButton>
      <View role="tablist" style={styles.toggle}>
        {([1, 2] as const).map((id) => (
          <Touchable
            key={id}
            role="tab"
            aria-selected={id === active}
            onPress={() => onPress(id)}
            style={[styles.half, id === active && styles.activeHalf]}
          >
            <Text style={[styles.name, id === active && styles.onBlue]}>{GROUPING_NAMES[id]}</Text>
          </Touchable>
        ))}
      </View>
    </HeaderFrame>
  );
}

/**
 * A divider sits at a tab's left edge and is left out for the first tab, the active one and the
 * one after it, so that none borders the active tab. With 1 active, only tab 3 has one; with 0
 * active, tabs 2 and 3 do. The test is `id > 0` because a bare 0 from `id && …` would be rendered
 * as text outside a Text.
 */
export const LevelTabs = ({
  active,
  counts,
  onPress,
}: Tabs<Level> & { counts: Record<Level, number> }) => (
  <View role="tablist" style={styles.levels}>
    {([0, ...GEARS] as const).map((id) => (
      <Touchable
        key={id}
        role="tab"
        aria-selected={id === active}
        activeOpacity={1}
        onPress={() => onPress(id)}
        style={[styles.level, id === active && styles.activeLevel]}
      >
        {id > 0 && id !== active && id !== active + 1 && <View style={styles.levelDivider} />}
        <Text style={[styles.name, id === active && styles.activeName]}>
          {LEVEL_NAMES[id]} {counts[id]}
        </Text>
      </Touchable>
    ))}
  </View>
);

type EditProps = { report?: BachelorEvalReport | null; onEdit: () => void };

/**
 * Can be drawn before there is a report: the names and the score are then blank and the divider is
 * left out, while the fixed height keeps the layout still and the button can be pressed. `onEdit`
 * is called without the press event.
 */
export const EditBar = ({ report, onEdit }: EditProps) => (
  <View style={styles.foot}>
    <View style={styles.background}>
      <Text numberOfLines={1} style={styles.school}>
        {report?.bachelor_school_name}
      </Text>
      <View style={styles.facts}>
        <Text numberOfLines={1} style={[styles.fact, styles.major]}>
          {report?.bachelor_major_name}
        </Text>
        {report && <View style={styles.factDivider} />}
        <Text style={styles.fact}>{report?.gpa}分</Text>
      </View>
    </View>
    <Touchable onPress={() => onEdit()} style={styles.edit}>
      <SquarePen size={adaptW(15)} color={colors.white} />
      <Text style={[styles.name, styles.onBlue]}>修改信息</Text>
    </Touchable>
  </View>
);

/**
 * The active tab's white background and rounded top corners let it run into the white page below.
 * In the foot only the major may shrink, so a long name is cut before the score is.
 */
const styles = createAdaptiveStyleSheet({
  clear: { backgroundColor: 'transparent' },
  back: { position: 'absolute', left: 0, paddingLeft: 20, paddingRight: 8 },
  toggle: {
    flexDirection: 'row',
    width: 375 * 0.7,
    height: 32,
    marginHorizontal: 'auto',
    padding: 2,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  half: { flex: 1, justifyContent: 'center', alignItems: 'center', borderRadius: 6 },
  activeHalf: { backgroundColor: colors.brand },
  name: { fontSize: 14, color: colors.text },
  onBlue: { fontWeight: '500', color: colors.white },
  levels: { flexDirection: 'row', height: 44, marginTop: 10 },
  level: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  activeLevel: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: colors.white },
  activeName: { fontSize: 15, fontWeight: '600', color: colors.brand },
  levelDivider: { position: 'absolute', left: 0, width: 1, height: 14, backgroundColor: '#BCCBE6' },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: 60,
    paddingHorizontal: 14,
    backgroundColor: colors.white,
    boxShadow: '0 -2px 8px #0000000D',
  },
  background: { flex: 1 },
  school: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  facts: { flexDirection: 'row', alignItems: 'center' },
  fact: { fontSize: 12, lineHeight: 18, color: colors.text },
  major: { flexShrink: 1 },
  factDivider: { width: 1, height: 10, marginHorizontal: 6, backgroundColor: '#C9CFDA' },
  edit: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 40,
    paddingHorizontal: 18,
    borderRadius: 8,
    backgroundColor: colors.brand,
  },
});
