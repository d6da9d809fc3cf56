type Props = { onClose: () => void };

/** Invites to the questionnaire. */
export function HomeWenjuanPopup(_props: Props) {
  return null;
}
