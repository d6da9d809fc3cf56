import { observer } from 'mobx-react-lite';
import type { LayoutChangeEvent } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import type { Id } from '#/api/catalogue/Id';
import { useUserStore } from '#/core/state/useStores';
import { isSet } from '#/core/values/isSet';
import { classNames } from './classNames';
import { featureTag } from './featureTag';
import { InterestBadge } from './InterestBadge';
import type { MajorListRow } from './MajorListRow';
import { ProgrammeRow } from './ProgrammeRow';

type Props = {
  data: MajorListRow;
  onPress: (id: Id) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** Under a university's own programmes: the rank is always QS's, and nobody's interest is told. */
  type?: 'majorlist';
  /** The features by which the list is filtered, with commas between their ids. */
  special_list?: string | null;
};

/** A programme with its university. */
export const MajorItemV2B = observer(function MajorItemV2B({ type, special_list, ...row }: Props) {
  const { data } = row;
  const showsFee = showsConsultEntries(useUserStore().info);
  const [sort_name, sort] = type ? ['qs', data.qs] : [data.sort_name, data.sort];
  const chips = classNames(data);
  return (
    <ProgrammeRow
      {...row}
      tag={featureTag(data, special_list)}
      rank={{ sort_name, sort: isSet(sort) ? sort : '--' }}
      chips={chips.length > 0 ? chips : undefined}
      showsFlag={showsFee}
      showsFee={showsFee}
      notes="marked"
    >
      {!type && data.view_count_text ? <InterestBadge count={data.view_count_text} /> : null}
    </ProgrammeRow>
  );
});
