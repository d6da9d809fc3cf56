import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { clock } from '#/core/clock';
import { contentUrl } from '#/core/contentUrl';
import { useSearchQueryCount } from '../count/useSearchQueryCount';
import { holds, toggle } from '../frame/chosen';
import { PopBottom } from '../frame/PopBottom';
import type { ListFilterQuery } from '../types';
import { ReportPanel } from './ReportPanel';
import { SchoolRow } from './SchoolRow';
import { inListOrder, normalizeIds, type SchoolOption, schoolsName } from './schools';

type Props = {
  /** The chosen schools. */
  ids?: string;
  list: readonly SchoolOption[];
  query: ListFilterQuery;
  count: number;
  typeName: string;
  onClick: (ids: string, label: string) => void;
};

/** The screen may still hand over its older choice so long after a tap. */
const TAP_COUNTS = 200;

/** The schools of a report. */
export function SelectSchool({ ids = '', list, query, count, typeName, onClick }: Props) {
  const { innerCount, queryCount } = useSearchQueryCount(query, count, typeName);
  const [chosen, setChosen] = useState(() => inListOrder(normalizeIds(ids), list));
  const tappedAt = useRef(0);
  const choose = (next: string) => {
    const univ_col_ids = inListOrder(next, list);
    tappedAt.current = clock.now();
    setChosen(univ_col_ids);
    queryCount({ univ_col_ids });
  };

  const taken = useRef(normalizeIds(ids));
  const take = useEffectEvent((given: string) => {
    const next = normalizeIds(given);
    if (next === taken.current || clock.now() - tappedAt.current < TAP_COUNTS) return;
    taken.current = next;
    setChosen(inListOrder(next, list));
  });
  useEffect(() => take(ids), [ids]);

  return (
    <ReportPanel>
      <ScrollView style={styles.rows} contentContainerStyle={styles.inset}>
        <SchoolRow
          name="不限"
          logo={contentUrl('orv-mp-taro/pickschoollist/detail/no_limit.png')}
          isChosen={!chosen}
          onPress={() => choose('')}
        />
        {list.map(({ univ_col_id, univ_name, logo, qs_sort }) => (
          <SchoolRow
            key={univ_col_id}
            name={univ_name}
            logo={logo}
            rank={qs_sort}
            isChosen={holds(chosen, univ_col_id)}
            onPress={() => choose(toggle(chosen, univ_col_id))}
          />
        ))}
      </ScrollView>
      <PopBottom
        count={innerCount}
        typeName={typeName}
        onCancel={() => choose('')}
        onConfirm={() =>
          onClick(chosen, schoolsName(chosen, list, (number) => `学校(${number})`) || '不限')
        }
      />
    </ReportPanel>
  );
}

const styles = StyleSheet.create({
  rows: { maxHeight: 300 },
  inset: { paddingHorizontal: 20 },
});
