/*
 * Draws the tabs of the case lists in two forms: loose cards with a count and perhaps a line for
 * the week, and a lower pinned bar with just names and icons. It keeps no state: the caller says
 * which tab is current and whether the bar is pinned, and a press hands back the whole entry. The
 * heights are set here and exported, because the layout around the bar reckons with them.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { adaptW, BaseStyle, WIDTH } from '#/core/device/layout';
import { type CaseSquareTab, SAME_SCHOOL } from '#/navigation/caseSquareTab';
import { Pointer } from '#/ui/Pointer';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { art } from './art';
import type { CaseModelEntry } from './caseModels';
import type { GuideTarget } from './useGuideTargets';

const WEEK_ROW = 15;
const PADDING = 8;
export const PINNED_BAR = 52;
/**
 * The caller reserves this height and the bar draws itself with it, so both must pass the same
 * `hasWeekRow`. A different answer would leave a gap or cover the content below.
 */
export const looseBarHeight = (hasWeekRow: boolean) => 76 + (hasWeekRow ? WEEK_ROW : 0);

type Props = {
  models: readonly CaseModelEntry[];
  current: CaseSquareTab;
  isPinned: boolean;
  hasWeekRow: boolean;
  guideTarget: GuideTarget;
  onPress: (model: CaseModelEntry) => void;
};

/** The tabs of the lists: cards with counts, or their names alone once they are pinned. */
export function ModelBar({ models, current, isPinned, hasWeekRow, guideTarget, onPress }: Props) {
  // The cards have no height of their own; the row stretches them to the bar less its padding of 8
  // above and below. That makes 36 when pinned, 60 when loose and 75 with a week row.
  const height = isPinned ? PINNED_BAR : looseBarHeight(hasWeekRow);
  // Three or more tabs spread over the width. Two would be pushed to opposite edges that way, so
  // up to two are packed from the left with a gap of 10.
  return (
    <View
      role="tablist"
      style={[styles.bar, { height }, models.length > 2 ? styles.spread : styles.packed]}
    >
      {isPinned ? (
        <SizedPicture
          source={art('model_bg')}
          width={WIDTH}
          height={height}
          style={styles.ground}
        />
      ) : (
        <LinearGradient colors={[colors.white, colors.page]} style={StyleSheet.absoluteFill} />
      )}
      {models.map((model) => {
        const { key, name, count, added } = model;
        const isCurrent = key === current;
        // Made once and placed by form: beside the name when pinned, beside the count when loose.
        // The tab's key doubles as the name of its picture, so a new tab needs art under its key
        // and under the key with `_active`.
        const icon = (
          <SizedPicture
            source={art(isCurrent ? `${key}_active` : key)}
            width={adaptW(22)}
            height={adaptW(21)}
          />
        );
        // Only the same-school tab carries the props by which the guide finds it; for the others,
        // spreading `false` adds nothing.
        return (
          <Touchable
            {...(key === SAME_SCHOOL && guideTarget)}
            key={key}
            role="tab"
            aria-selected={isCurrent}
            activeOpacity={0.8}
            onPress={() => onPress(model)}
            style={[styles.card, isCurrent && styles.current]}
          >
            <View style={BaseStyle.row}>
              <Text numberOfLines={1} style={[styles.name, isCurrent && styles.currentName]}>
                {name}
              </Text>
              {isPinned && icon}
            </View>
            {!isPinned && (
              <>
                <View style={BaseStyle.row}>
                  <Text numberOfLines={1} style={styles.unit}>
                    <Text style={styles.count}>{count}</Text>枚
                  </Text>
                  {icon}
                </View>
                {hasWeekRow && <WeekLine added={added} />}
                {isCurrent && <Pointer color={colors.brand} />}
              </>
            )}
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The row keeps its height of 15 even when `added` is 0 and the text is left out. The cards centre
 * their content, so without the empty row the name and count would sit lower than on the
 * neighbours.
 */
const WeekLine = ({ added }: Pick<CaseModelEntry, 'added'>) => (
  <View style={styles.weekRow}>
    {added !== 0 && (
      <Text numberOfLines={1} style={styles.week}>
        7日新增<Text style={styles.added}>+{added}</Text>
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingHorizontal: 15,
    paddingVertical: PADDING,
    backgroundColor: colors.page,
  },
  spread: { justifyContent: 'space-between' },
  packed: { gap: 10 },
  ground: { position: 'absolute', top: 0, left: 0 },
  card: {
    width: adaptW(109),
    justifyContent: 'center',
    paddingHorizontal: PADDING,
    borderWidth: 1,
    borderColor: '#EDF0F5',
    borderRadius: radii.s,
    backgroundColor: colors.white,
  },
  current: { borderColor: colors.brand, backgroundColor: colors.brandSoft },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.title },
  currentName: { fontWeight: '600', color: colors.brand },
  unit: { flex: 1, fontSize: 11, lineHeight: 24, color: colors.text },
  count: { fontSize: 16, fontWeight: '600', color: colors.title },
  weekRow: { height: WEEK_ROW },
  week: { fontSize: 10, lineHeight: WEEK_ROW, color: colors.faint },
  added: { fontSize: 10, color: '#F2600C' },
});
