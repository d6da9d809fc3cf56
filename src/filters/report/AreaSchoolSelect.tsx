/*
 * Shows the areas in a left column and all schools, grouped by area, in one long list on the
 * right. Both sides share one numbering, which useAreaScroll ties together: place 0 is 不限 and the
 * area at index n has place n + 1. Every tick, whether of a school, an area or 不限, passes through
 * choose, which keeps the new ids and asks for their count. The caller hears of the choice only on
 * confirming, with the ids and a label made from them.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { adaptW } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { useSearchQueryCount } from '../count/useSearchQueryCount';
import { holds, toggle } from '../frame/chosen';
import { PopBottom } from '../frame/PopBottom';
import type { ListFilterQuery, PanelMemory } from '../types';
import { SchoolRow } from './SchoolRow';
import {
  type Area,
  type AreaSchools,
  areaGroups,
  hasAll,
  type SchoolOption,
  schoolsName,
  selectArea,
} from './schools';
import { useAreaScroll } from './useAreaScroll';

/**
 * The panel keeps its own copy of the choice, so schoolIds is only where it starts.
 */
type Props = {
  /** The chosen schools. */
  schoolIds?: string;
  areaList: readonly Area[];
  schoolList: readonly SchoolOption[];
  query: ListFilterQuery;
  count: number;
  typeName: string;
  previous: PanelMemory;
  onConfirm: (ids: string, label: string) => void;
};

/**
 * Takes the first place of the left column, ahead of the real areas, and matches the lone 不限 row
 * at the top of the right list.
 */
const ANY: Area = { id: '', name: '不限' };

/** The schools of a report by area. */
export function AreaSchoolSelect({
  schoolIds = '',
  areaList,
  schoolList,
  query,
  count,
  typeName,
  previous,
  onConfirm,
}: Props) {
  const { innerCount, queryCount } = useSearchQueryCount(query, count, typeName);
  // Read on mount only; from then on the taps alone change it.
  const [chosen, setChosen] = useState(schoolIds);
  const choose = (univ_col_ids: string) => {
    setChosen(univ_col_ids);
    // The new ids are passed on directly, because chosen keeps its old value until the next
    // render. The area goes out empty, since a whole area is expressed by the ids of its schools.
    queryCount({ area_id: '', univ_col_ids });
  };
  const areas = areaGroups(areaList, schoolList);
  // One place more than there are areas, for 不限: three areas make four places, section(0) to
  // section(3). The left column's indexes must keep to the same count, or a tap would lead to the
  // wrong section.
  const scroll = useAreaScroll(areas.length + 1, previous);
  return (
    <>
      <View style={styles.body}>
        <ScrollView showsVerticalScrollIndicator={false} style={styles.column}>
          {[ANY, ...areas].map(({ id, name }, index) => (
            <Touchable
              key={id}
              role="tab"
              aria-selected={index === scroll.active}
              onPress={() => scroll.press(index)}
              style={[styles.area, index === scroll.active && styles.active]}
            >
              <Text style={[styles.name, index === scroll.active && styles.activeName]}>
                {name}
              </Text>
            </Touchable>
          ))}
        </ScrollView>
        <ScrollView {...scroll.list} style={styles.schools}>
          <View {...scroll.section(0)} style={styles.section}>
            <SchoolRow
              name="不限"
              isChosen={!chosen}
              tickColor={colors.good}
              onPress={() => choose('')}
            />
          </View>
          {areas.map((area, index) => (
            <View key={area.id} {...scroll.section(index + 1)} style={styles.section}>
              <AreaRows area={area} chosen={chosen} onChoose={choose} />
            </View>
          ))}
        </ScrollView>
      </View>
      <PopBottom
        count={innerCount}
        typeName={typeName}
        onCancel={() => choose('')}
        onConfirm={() =>
          onConfirm(
            chosen,
            schoolsName(chosen, schoolList, (number) => `地区/学校（${number}）`),
          )
        }
      />
    </>
  );
}

/**
 * The ids here are those of the whole panel, not just of this area.
 */
type AreaProps = { area: AreaSchools; chosen: string; onChoose: (ids: string) => void };

/**
 * Each tap hands back the complete choice, so ticks in other areas survive. If the area has
 * schools 1, 2 and 3 and "3,4,1" is chosen, its 不限 gives "3,4,1,2"; a second tap takes the area's
 * three out and leaves "4".
 */
const AreaRows = ({ area, chosen, onChoose }: AreaProps) => (
  <>
    <Text style={styles.title}>{area.name}</Text>
    <SchoolRow
      name="不限"
      isChosen={hasAll(chosen, area)}
      tickColor={colors.good}
      onPress={() => onChoose(selectArea(chosen, area))}
    />
    {area.schools.map(({ univ_col_id, univ_name, logo, qs_sort }) => (
      <SchoolRow
        key={univ_col_id}
        name={univ_name}
        logo={logo}
        rank={qs_sort}
        isChosen={holds(chosen, univ_col_id)}
        tickColor={colors.good}
        onPress={() => onChoose(toggle(chosen, univ_col_id))}
      />
    ))}
  </>
);

/**
 * The left column has a fixed width and must not grow, so the list of schools gets the rest of the
 * row.
 */
const styles = StyleSheet.create({
  body: { flexDirection: 'row', height: adaptW(400) },
  column: { flexGrow: 0, width: 100, backgroundColor: colors.fill },
  area: { minHeight: 42, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 14 },
  active: { backgroundColor: colors.white },
  name: { fontSize: 13, lineHeight: 18, color: colors.title },
  activeName: { fontWeight: '600' },
  schools: { flex: 1 },
  section: { paddingHorizontal: 14 },
  title: { paddingTop: 14, fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
});
