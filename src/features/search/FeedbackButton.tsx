/*
 * A floating button that records the press under the searched keyword, then has the login store
 * open the feedback form.
 */
import { ClickTypes } from '#/api/analytics';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import { stores } from '#/core/state/stores';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { FeedbackDisc } from '#/ui/floating/FeedbackDisc';

/**
 * Goes into the form's address as `scene=2`.
 */
export const FEEDBACK_SCENE = 2;

/** Floats over search results and asks how good they are. */
export function FeedbackButton({ keyword, post }: { keyword: string; post: PostRecord }) {
  const open = () => {
    post({ button_id: ClickTypes.FeedBack, module_name: keyword });
    // Not awaited: nothing here depends on how it ends.
    void stores.onePassStore.login(`${IntegralUrlPrefix()}/integral-form?scene=${FEEDBACK_SCENE}`);
  };
  return <FeedbackDisc onPress={open} />;
}
