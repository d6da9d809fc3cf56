/*
 * Draws one school of the report as a touchable row: logo, both names, rank badge, region, the
 * number of recommended majors and the gear position. Data flows one way, from the row record into
 * the parts, and a tap anywhere on the row ends in the caller's onClick, called without the press
 * event. The inner button-like part has no handler of its own. The app store is read for one
 * thing, the look of the rank badge.
 */
import { observer } from 'mobx-react-lite';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { useAppStore } from '#/core/state/useStores';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import type { SchoolRow } from '../records';
import { Action, frames, RegionLine } from './cardParts';
import { GearPosition } from './GearPosition';
import { QsBadge } from './QsBadge';

type Props = { data: SchoolRow; onClick: () => void };

export const UnivItem = observer(function UnivItem({ data, onClick }: Props) {
  // Group 'a' alone gets the badge without its logo; an eval that is not set counts as the other
  // group, since undefined !== 'a' is true.
  const withLogo = useAppStore().abtest.eval !== 'a';
  return (
    <Touchable onPress={() => onClick()} style={[frames.row, frames.ruled]}>
      <SizedPicture
        source={data.univ_logo}
        width={adaptW(40)}
        contentFit="contain"
        style={styles.logo}
      />
      <PlainView style={frames.grow}>
        <PlainView style={styles.head}>
          <PlainText numberOfLines={1} style={styles.name}>
            {data.univ_name}
          </PlainText>
          <QsBadge rank={data.qs_rank} withLogo={withLogo} />
        </PlainView>
        <PlainText numberOfLines={1} style={styles.ename}>
          {data.univ_ename}
        </PlainText>
        <RegionLine school={data} />
        <Action>
          推荐专业 <PlainText style={styles.count}>{data.major_num}</PlainText>
        </Action>
      </PlainView>
      <GearPosition data={data} size={46} />
    </Touchable>
  );
});

/**
 * The cap of 70% on the name leaves room for the rank badge beside it in the same line.
 */
const styles = createAdaptiveStyleSheet({
  logo: { borderRadius: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { maxWidth: '70%', fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.title },
  ename: { marginBottom: 4, fontSize: 13, lineHeight: 19, color: colors.faint },
  count: { fontSize: 14, fontWeight: '700' },
});
