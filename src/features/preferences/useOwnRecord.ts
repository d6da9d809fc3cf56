import { useUserStore } from '#/core/state/useStores';
import { useLoaded } from '#/ui/page/useLoaded';

/**
 * What the server holds of the student, which a form replaces. There is none until the present student's has
 * come: what a guest has read is no record of who logs in. For use in an observer.
 */
export function useOwnRecord<Value>(load: (isWanted: () => boolean) => Promise<Value | null>) {
  const student = useUserStore().info?.id_guest;
  const { value, ...loaded } = useLoaded(
    async (isWanted) => {
      const record = await load(isWanted);
      return record && { record, student };
    },
    { question: student, spinsAgain: true },
  );
  return { ...loaded, value: value?.student === student ? value?.record : undefined };
}
