import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { AreaOption } from '#/api/appConfig';
import { useQueryCount } from '#/filters/count/useQueryCount';
import { holds, idsIn, toggle } from '#/filters/frame/chosen';
import { optionName } from '#/filters/frame/optionName';
import { PopBottom } from '#/filters/frame/PopBottom';
import { Tick } from '#/filters/frame/Tick';
import type { ListFilterQuery } from '#/filters/types';
import { OptionRow } from './OptionRow';

type Props = {
  selectIds?: string;
  areaList: readonly AreaOption[];
  query: ListFilterQuery;
  count: number;
  typeName?: string;
  newTypeName?: string;
  /** The chosen regions, and what the filter's title reads. */
  onConfirm: (area_id: string, label: string) => void;
};

/** Regions, as many as the student likes. */
export function AreaSelect({
  selectIds = '',
  areaList,
  query,
  count,
  typeName = '专业',
  newTypeName,
  onConfirm,
}: Props) {
  const { innerCount, queryCount } = useQueryCount(query, count, typeName, newTypeName);
  const [chosen, setChosen] = useState(String(selectIds));
  const choose = (area_id: string) => {
    setChosen(area_id);
    queryCount({ area_id });
  };
  const number = idsIn(chosen).length;
  const label = number > 1 ? `地区（${number}）` : optionName(areaList, chosen);
  return (
    <>
      <ScrollView style={styles.rows}>
        <OptionRow role="checkbox" name="不限" isChosen={!chosen} onPress={() => choose('')} />
        {areaList.map(({ key, name }) => {
          const isChosen = holds(chosen, key);
          return (
            <OptionRow
              key={key}
              role="checkbox"
              name={name}
              isChosen={isChosen}
              onPress={() => choose(toggle(chosen, key))}
            >
              <Tick checked={isChosen} />
            </OptionRow>
          );
        })}
      </ScrollView>
      <PopBottom
        count={innerCount}
        typeName={typeName}
        onCancel={() => choose('')}
        onConfirm={() => onConfirm(chosen, label)}
      />
    </>
  );
}

const styles = StyleSheet.create({ rows: { maxHeight: 400 } });
