/*
 * Chooses between the two programme cards and gives either one the same press: it records the
 * click with the programme's id, then opens its page.
 */
import { observer } from 'mobx-react-lite';
import { ClickTypes } from '#/api/analytics';
import { useAppStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import type { ProgrammeCardProps } from './cardParts';
import { MajorItem } from './MajorItem';
import { MajorItemNew } from './MajorItemNew';

type Props = Omit<ProgrammeCardProps, 'onClick'> & { post: PostRecord };

/** A programme in the layout of the student's test group, which leads to its page. */
export const ProgrammeCard = observer(function ProgrammeCard({ data, mode, post }: Props) {
  // Any group but 'b', an unset one included, gets MajorItem. The read has to stay in the render
  // for the observer to track it.
  const Card = useAppStore().abtest.eval === 'b' ? MajorItemNew : MajorItem;
  const open = () => {
    post({ button_id: ClickTypes.MajorDetail, related_id: data.id });
    newRouteTo(addressTo('major', { id: data.id }));
  };
  return <Card data={data} mode={mode} onClick={open} />;
});
