import { observer } from 'mobx-react-lite';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import type { Id } from '#/api/catalogue/Id';
import { featureTag } from '#/cards/programmes/featureTag';
import type { MajorListRow } from '#/cards/programmes/MajorListRow';
import { ProgrammeRow } from '#/cards/programmes/ProgrammeRow';
import { useUserStore } from '#/core/state/useStores';
import { factChips } from '../factChips';

type Props = { data: MajorListRow; onPress: (id: Id) => void };

/** A programme of a topic. Summer camps have no tag here. */
export const MajorItemV2 = observer(function MajorItemV2({ data, onPress }: Props) {
  const showsFee = showsConsultEntries(useUserStore().info);
  return (
    <ProgrammeRow
      data={data}
      onPress={onPress}
      logoSize={64}
      tag={featureTag({ ...data, has_camp: 0 })}
      rank={{ sort_name: data.sort_name, sort: data.sort }}
      chips={factChips(data)}
      showsFlag={showsFee}
      showsFee={showsFee}
      facts="under"
      notes="plain"
    />
  );
});
