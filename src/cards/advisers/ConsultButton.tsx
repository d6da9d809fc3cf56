/*
 * Shows a floating chat button to users whom `showsConsultEntries` admits. The owner of a list
 * reports each offset through the ref, and the button counts as scrolling until the reports stop
 * for a while. A tap posts a click and opens the chat without waiting for the post.
 */
import { observer } from 'mobx-react-lite';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes, EventTypes, postClick } from '#/api/analytics';
import { openMeiqia } from '#/core/native/openMeiqia';
import { useUserStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { FixedKefuIcon } from '#/ui/floating/FixedKefuIcon';

export type ConsultButtonHandle = { onScroll: (offset: number) => void };

type Props = { ref: Ref<ConsultButtonHandle>; page: number; comment: string; text?: string };

/**
 * How long no offset may arrive before the list counts as at rest.
 */
const AT_REST = 1000;

/** Opens the chat. It makes room while a list moves, which draws nothing else anew. */
export const ConsultButton = observer(function ConsultButton({
  ref,
  page,
  comment,
  text = '留学咨询',
}: Props) {
  const [isScrolling, setScrolling] = useState(false);
  const cancelRest = useRef(() => {});
  // Reads the ref at unmount, so it cancels the latest timer, not the empty function from the
  // first render.
  useEffect(() => () => cancelRest.current(), []);
  useImperativeHandle(ref, () => ({
    onScroll(offset) {
      // At the very top, offset 0, the button keeps its full form even during a scroll.
      setScrolling(offset > 0);
      cancelRest.current();
      // Each report starts the wait anew: with reports at 0 and 600 the button comes back at 1600,
      // not at 1000.
      cancelRest.current = clock.after(AT_REST, () => setScrolling(false));
    },
  }));

  // Stands below the hooks above, which have to run in every render, also when nothing is shown.
  if (!showsConsultEntries(useUserStore().info)) return null;
  const openChat = () => {
    void postClick(EventTypes.ButtonEvent, page, {}, ClickTypes.Kefu, {});
    void openMeiqia(comment);
  };
  return <FixedKefuIcon text={text} showNum isScrolling={isScrolling} onClick={openChat} />;
});
