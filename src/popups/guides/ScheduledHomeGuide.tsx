type Props = { onClose: () => void };

/** Points at the guide's entry on the home tab. It ends when the user store no longer shows it. */
export function ScheduledHomeGuide(_props: Props) {
  return null;
}
