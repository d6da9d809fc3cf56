/*
 * Decides how one entry of the list is drawn. Anything that `isUpdate` turns down becomes the
 * survey; an update becomes a framed card, with its similar updates below it and a bar to fold
 * them. The fold state is kept in the entry and not here, so a press only reports the id and the
 * new state comes back through `data`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import type { FeedEntry } from '#/account/types';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { cardFrame } from '#/cards/news/cardFrame';
import { ChevronDown, ChevronUp } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import { BOX } from '../cards/cardStyles';
import { isUpdate } from '../feedEdits';
import { type CardHost, DynamicCard } from './DynamicCard';
import { SurveyCard } from './SurveyCard';

type Props = CardHost & { data: FeedEntry; onOpenClose: (id: number) => void };

/** An entry of a list of updates: a card with the similar ones folded under it, or the survey. */
export const DynamicItem = observer(function DynamicItem({ data, onOpenClose, ...host }: Props) {
  const page = host.type === 'detail' ? PageNames.FollowDetail : PageNames.Follow;
  // Called before the survey's early return, because React needs the same hooks in the same order
  // at each render.
  const { postAnalyticsData: post } = usePostAnalysisData(page);
  if (!isUpdate(data)) return <SurveyCard style={styles.entry} />;

  const { id, isFold } = data;
  // Recommendations get an empty list even if the entry has similar items, and so neither member
  // cards nor a bar. A null `same_items` ends the same way.
  const members = (host.isPermission && data.same_items) || [];
  const flip = () => {
    onOpenClose(id);
    post({ button_id: ClickTypes.Flod, module_name: '折叠按钮' });
  };
  // The arrow shows what a press will do: down opens, up closes. The bar stays in both states, and
  // its number leaves out the main card: with three similar items it says 3, though four cards are
  // in sight when open.
  const Arrow = isFold ? ChevronDown : ChevronUp;
  return (
    <PlainView style={[cardFrame, styles.entry]}>
      <DynamicCard {...host} data={data} post={post} />
      {!isFold &&
        members.map((member) => (
          <PlainView key={member.id} style={styles.member}>
            <DynamicCard {...host} data={member} post={post} />
          </PlainView>
        ))}
      {members.length > 0 && (
        <Touchable aria-expanded={!isFold} onPress={flip} style={styles.bar}>
          <PlainText style={styles.count}>
            {isFold ? '已折叠' : '收起'}
            <PlainText style={styles.action}>{members.length}</PlainText>条相同动态
          </PlainText>
          <PlainText style={styles.action}>{isFold ? '展开' : '收起'}</PlainText>
          <Arrow size={14} color={colors.brand} />
        </Touchable>
      )}
    </PlainView>
  );
});

const styles = StyleSheet.create({
  entry: { marginTop: 0, marginBottom: 10 },
  member: {
    marginTop: 10,
    paddingTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 36,
    marginTop: 6,
    paddingHorizontal: 10,
    borderRadius: radii.m,
    backgroundColor: BOX,
  },
  count: { flex: 1, fontSize: 12, color: colors.faint },
  action: { fontSize: 12, color: colors.brand },
});
