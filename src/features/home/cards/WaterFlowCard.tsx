import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { WaterfallItem } from '#/api/records/home';
import { PlainView } from '#/ui/lists/PlainView';
import { radii } from '#/ui/theme';
import { type AdActions, AdvertiseCard } from './AdvertiseCard';
import { CaseCard } from './CaseCard';
import { MajorCard } from './MajorCard';
import { SchoolCard } from './SchoolCard';
import { isWaterfallAd, type WaterfallAd } from './WaterfallAd';

type Props = AdActions & {
  data: WaterfallItem | WaterfallAd;
  /** 0: left, 1: right. */
  columnIndex: number;
  /** The card's place among the cases. */
  caseIndex?: number;
  /** 1: cards tell whose they are and how many have seen them. */
  show_type?: number;
};

/** One entry of the home page's waterfall. A new page of entries redraws none of those before. */
export const WaterFlowCard = memo(function WaterFlowCard({ columnIndex, ...card }: Props) {
  return (
    <PlainView style={[styles.frame, columnIndex === 0 ? styles.left : styles.right]}>
      <Card {...card} />
    </PlainView>
  );
});

function Card({ data, caseIndex, show_type, ...adActions }: Omit<Props, 'columnIndex'>) {
  if (isWaterfallAd(data)) return <AdvertiseCard info={data} {...adActions} />;
  switch (String(data.obj_type)) {
    case '1':
      return <SchoolCard info={data} show_type={show_type} />;
    case '2':
      return <MajorCard info={data} show_type={show_type} />;
    case '3':
      return <CaseCard info={data} caseIndex={caseIndex} show_type={show_type} />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  frame: { marginBottom: 14, borderRadius: radii.s, overflow: 'hidden' },
  left: { marginRight: 7 },
  right: { marginLeft: 7 },
});
