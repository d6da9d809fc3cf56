import { PanelButtons } from './PanelButtons';

type Props = {
  onCancel: () => void;
  onConfirm: () => void;
  count: number;
  typeName?: string;
};

/** The foot of a panel that counts: its button says how many results the choice leaves. */
export const PopBottom = ({ count, typeName = '专业', ...buttons }: Props) => (
  <PanelButtons {...buttons} confirmText={`查看（${count}个${typeName}）`} />
);
