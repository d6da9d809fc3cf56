import { useNavigation } from '@react-navigation/native';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { useLayer } from '#/ui/layers/useLayer';
import type { CalendarEventType } from '../records';
import { FollowTypesModal } from './FollowTypesModal';
import { type FollowHost, type FollowTarget, toggleFollow } from './toggleFollow';
import type { TypesQuestion } from './typesQuestion';

/** The follow buttons of a list, one press at a time, and the dialog that they open. */
export function useFollowFlow(options: readonly CalendarEventType[], host: FollowHost) {
  const navigation = useNavigation();
  const layer = useLayer<TypesQuestion>();
  const { submit } = useSubmit((_leave, target: FollowTarget) =>
    toggleFollow(target, host, (question) => navigation.isFocused() && layer.open(question)),
  );
  return { toggle: submit, dialog: <FollowTypesModal layer={layer} options={options} /> };
}
