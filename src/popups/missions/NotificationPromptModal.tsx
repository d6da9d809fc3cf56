type Props = { onHidden: () => void };

/** Asks students who follow something to allow notifications. */
export function NotificationPromptModal(_props: Props) {
  return null;
}
