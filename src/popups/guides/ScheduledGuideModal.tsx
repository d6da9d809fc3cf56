import { observer } from 'mobx-react-lite';
import { useUserStore } from '#/core/state/useStores';
import { useCloseAll } from '#/ui/layers/useCloseAll';
import { useFlagEnd } from '../useFlagEnd';
import { GuideModal } from './GuideModal';

type Props = { onClose: () => void };

/** The guide of new students. It ends when the user store no longer shows it. */
export const ScheduledGuideModal = observer(function ScheduledGuideModal({ onClose }: Props) {
  const userStore = useUserStore();
  useFlagEnd(userStore.showGuideModal, onClose);
  useCloseAll(() => userStore.openGuideModal(false));
  return <GuideModal />;
});
