import { ClickTypes } from '#/api/analytics';
import { WebUrlPrefix } from '#/api/clientConfig';
import { callHotline } from '#/core/device/callHotline';
import { openMeiqia } from '#/core/native/openMeiqia';
import { newRouteTo } from '#/navigation/newRouteTo';

type Origin = {
  /** What consultants read of the page from which a chat was opened. */
  chatSource: string;
  /** Of the form that books an expert. */
  expertCode?: string;
};

/** The ways to a consultant from the foot of a page. */
export const consultActions = (
  record: (button_id: number) => void,
  { chatSource, expertCode = '' }: Origin,
) => ({
  call() {
    record(ClickTypes.CallAdvice);
    void callHotline();
  },
  /** @param message what the chat says first for the student */
  chat(message?: string) {
    record(ClickTypes.Online);
    void openMeiqia(chatSource, message);
  },
  bookExpert() {
    record(ClickTypes.InviteExperts);
    newRouteTo(`${WebUrlPrefix()}/clue/#/indexNew?code=${expertCode}`);
  },
});

export type ConsultActions = ReturnType<typeof consultActions>;
