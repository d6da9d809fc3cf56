import { observer } from 'mobx-react-lite';
import { useUserStore } from '#/core/state/useStores';
import { useCloseAll } from '#/ui/layers/useCloseAll';
import { useFlagEnd } from '../useFlagEnd';
import { AipickSchoolGuide } from './AipickSchoolGuide';

type Props = { onClose: () => void };

/** Points at the guide's entry on the home tab. It ends when the user store no longer shows it. */
export const ScheduledHomeGuide = observer(function ScheduledHomeGuide({ onClose }: Props) {
  const userStore = useUserStore();
  useFlagEnd(userStore.showHomeGuideEntry, onClose);
  useCloseAll(() => userStore.toggleHomeGuideEntry(false));
  return <AipickSchoolGuide />;
});
