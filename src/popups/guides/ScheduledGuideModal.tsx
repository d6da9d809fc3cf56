type Props = { onClose: () => void };

/** The guide of new students. It ends when the user store no longer shows it. */
export function ScheduledGuideModal(_props: Props) {
  return null;
}
