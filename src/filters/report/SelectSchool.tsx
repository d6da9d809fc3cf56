import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { clock } from '#/core/time/clock';
import { type Counting, useQueryCount } from '../count/useQueryCount';
import { holds, toggle } from '../frame/chosen';
import { PopBottom } from '../frame/PopBottom';
import { SchoolRow } from './SchoolRow';
import { inListOrder, normalizeIds, type SchoolOption, schoolsName } from './schools';

type Props = Counting & {
  /** The chosen schools. */
  ids?: string;
  list: readonly SchoolOption[];
  /** Each school says how many programmes it has. */
  showsCounts?: boolean;
  onClick: (ids: string, label: string) => void;
};

/** The screen may still hand over its older choice so long after a tap. */
const TAP_COUNTS = 200;

/** Schools to tick, in the look and with the count of the kind of panel around it. */
export function SelectSchool({ ids = '', list, showsCounts, onClick, ...counting }: Props) {
  const { counted, queryCount } = useQueryCount(counting);
  const [ticked, setTicked] = useState(ids);
  // The list may come late or anew: ticks hold for the schools that it has.
  const chosen = inListOrder(normalizeIds(ticked), list);
  const tappedAt = useRef(0);
  const choose = (next: string) => {
    const univ_col_ids = inListOrder(next, list);
    tappedAt.current = clock.now();
    setTicked(univ_col_ids);
    queryCount({ univ_col_ids });
  };

  const taken = useRef(normalizeIds(ids));
  const take = useEffectEvent((given: string) => {
    const next = normalizeIds(given);
    if (next === taken.current || clock.now() - tappedAt.current < TAP_COUNTS) return;
    taken.current = next;
    setTicked(next);
  });
  useEffect(() => take(ids), [ids]);

  const hasLostTicks = list.length > 0 && normalizeIds(chosen) !== normalizeIds(ticked);
  const countRest = useEffectEvent((univ_col_ids: string) => void queryCount({ univ_col_ids }));
  useEffect(() => {
    if (hasLostTicks) countRest(chosen);
  }, [hasLostTicks, chosen]);

  return (
    <>
      <ScrollView style={styles.rows} contentContainerStyle={styles.inset}>
        <SchoolRow
          name="不限"
          logo={contentUrl('orv-mp-taro/pickschoollist/detail/no_limit.png')}
          isChosen={!chosen}
          onPress={() => choose('')}
        />
        {list.map(({ univ_col_id, univ_name, logo, qs_sort, count: programmes }) => (
          <SchoolRow
            key={univ_col_id}
            name={univ_name}
            logo={logo}
            rank={qs_sort}
            note={showsCounts ? `共${programmes ?? 0}个专业` : undefined}
            isChosen={holds(chosen, univ_col_id)}
            onPress={() => choose(toggle(chosen, univ_col_id))}
          />
        ))}
      </ScrollView>
      <PopBottom
        {...counted}
        onCancel={() => choose('')}
        onConfirm={() =>
          onClick(chosen, schoolsName(chosen, list, (number) => `学校(${number})`) || '不限')
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  rows: { maxHeight: 300 },
  inset: { paddingHorizontal: 20 },
});
