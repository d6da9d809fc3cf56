/*
 * Keeps a pending string of region ids and asks for a new count whenever it changes. Rows toggle
 * one id each, 不限 and the cancel button empty the string, and the parent hears of nothing until
 * the choice is confirmed.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { AreaOption } from '#/api/appConfig';
import { type Counting, useQueryCount } from '#/filters/count/useQueryCount';
import { holds, idsIn, toggle } from '#/filters/frame/chosen';
import { optionName } from '#/filters/frame/optionName';
import { PopBottom } from '#/filters/frame/PopBottom';
import { Tick } from '#/filters/frame/Tick';
import { useBodyHeight } from '#/filters/frame/useBodyHeight';
import { OptionRow } from './OptionRow';

type Props = Counting & {
  selectIds?: string;
  areaList: readonly AreaOption[];
  /** The chosen regions, and what the filter's title reads. */
  onConfirm: (area_id: string, label: string) => void;
};

/** Regions, as many as the student likes. */
export function AreaSelect({ selectIds, areaList, onConfirm, ...counting }: Props) {
  const { counted, queryCount } = useQueryCount(counting);
  const maxHeight = useBodyHeight(400);
  // The prop is read on the first render only; a later change of `selectIds` doesn't reach an open
  // panel.
  const [chosen, setChosen] = useState(String(selectIds ?? ''));
  // `queryCount` gets the new ids as an argument, because `chosen` keeps the old ones until the
  // next render.
  const choose = (area_id: string) => {
    setChosen(area_id);
    queryCount({ area_id });
  };
  // Two ids such as "7,12" read 地区（2）, while a single id is looked up by name.
  const number = idsIn(chosen).length;
  const label = number > 1 ? `地区（${number}）` : optionName(areaList, chosen);
  return (
    <>
      <ScrollView style={{ maxHeight }}>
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
        {...counted}
        onCancel={() => choose('')}
        onConfirm={() => onConfirm(chosen, label)}
      />
    </>
  );
}
