/*
 * Builds the membership page from two sources: the user store gives the member's own level and
 * contribution, and loadLevels gives the rights and the ranking. The standing worked out from the
 * first feeds every card and the contribution summary, while the card the carousel settles on only
 * changes which level Rights describes. Podium takes the first three entries of the ranking, plain
 * rows take the rest, and the member's own row joins the rank from the answer with the details
 * from the store.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Avatar } from '#/account/profile/Avatar';
import { PageNames } from '#/api/analytics';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import { BaseStyle, PD_20, WIDTH } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { toast } from '#/core/toast/toast';
import { newRouteTo } from '#/navigation/newRouteTo';
import { RootNavigation } from '#/navigation/RootNavigation';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { ChevronRight, CircleQuestionMark } from '#/ui/icons';
import { Carousel } from '#/ui/lists/Carousel';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useAnswer } from '#/ui/page/useAnswer';
import { useVisit } from '#/ui/page/useVisit';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { spaces } from '#/ui/theme';
import { ContributionCard } from './ContributionCard';
import { CARD_WIDTH, LevelCard } from './LevelCard';
import { loadLevels } from './loadLevels';
import { levelOf, memberLevels } from './memberLevels';
import { night } from './night';
import { Podium } from './Podium';
import { RankItem } from './RankItem';
import { Rights } from './Rights';
import { standingOf } from './standing';

/**
 * The prefix is asked for at each press, not once at load.
 */
const openRules = () =>
  RootNavigation.navigate('webview', {
    url: `${IntegralUrlPrefix()}/summer/detail/9`,
    title: '等级规则',
  });

/**
 * An observer, so a change of the level or contribution in the store redraws the standing while
 * the page is open.
 */
export const MemberLevelPage = observer(function MemberLevelPage() {
  useVisit(PageNames.Vip);
  const { info } = useUserStore();
  const { data, status, reload } = useAnswer('mine', loadLevels, {
    spinsAgain: true,
    onFail: toast.error,
  });
  // Only the value of the first render is kept, so a level that changes later does not move the
  // carousel's start. Levels count from 1 and cards from 0: level 3 starts at index 2, and
  // settling at index 2 selects levelOf(3) again.
  const [firstCard] = useState(levelOf(info?.level_id));
  // The level being looked at, which need not be the member's own.
  const [selected, setSelected] = useState(firstCard);
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  // Kept in a ref because only a press reads it, and a new layout needs no render for it. Until
  // the first layout it is 0, the top of the page.
  const guideTop = useRef(0);

  // Shared by all three returns, so the title bar stays the same while the content changes.
  const header = (
    <HeaderV2
      title="我的权益"
      barStyle="light-content"
      style={styles.dark}
      pageInfo={{ page: PageNames.Vip }}
    />
  );
  // Both early returns come after the hooks, which have to run in the same order at every render.
  // Without a token there is just the header, with neither a loading state nor a retry.
  if (!info?.token) return <Page header={header} />;
  // Status and retry matter only as long as there is no data; after that the content is shown
  // without them.
  if (!data) return <Page header={header} status={status} onRefresh={reload} />;

  const { avatar, nicker, level_id, contribute, level_validity } = info;
  // The line at the top depends on this value: a member with 0 sees the nickname, and any other
  // value brings the end of the validity.
  const standing = standingOf({ level_id, contribute });
  // Handed to each card as onUpgrade, so the button of any level leads to the guide further down.
  const showGuide = () => scroller.current?.scrollTo({ y: guideTop.current, animated: true });

  // The curve starts and ends at y 2 with its control point at 34, which puts its lowest point at
  // 18, inside the height of 20. Rows begin at list index 3, right after the podium, and their
  // keys join rank and id so that two members sharing a rank stay apart.
  return (
    <Page header={header}>
      <ScrollView ref={scroller} style={styles.dark}>
        <View style={[BaseStyle.row, styles.top]}>
          <Avatar uri={avatar} size={32} />
          <Text numberOfLines={1} style={styles.who}>
            {standing.value ? `有效期至${level_validity ?? ''}` : nicker}
          </Text>
          <Touchable hitSlop={10} onPress={openRules} style={[BaseStyle.row, styles.link]}>
            <Text style={styles.linkText}>规则说明</Text>
            <CircleQuestionMark size={14} color={night.faint} />
          </Touchable>
        </View>
        <Carousel
          data={memberLevels}
          itemWidth={CARD_WIDTH}
          neighbourScale={0.9}
          firstIndex={firstCard.level - 1}
          renderItem={(card) => <LevelCard card={card} standing={standing} onUpgrade={showGuide} />}
          onSettled={(index) => setSelected(levelOf(index + 1))}
        />
        <Rights rights={data.rights} selected={selected} />
        <Svg width={WIDTH} height={20}>
          <Path
            d={`M0 2Q${WIDTH / 2} 34 ${WIDTH} 2`}
            fill="none"
            stroke={night.gold}
            opacity={0.4}
          />
        </Svg>

        <View
          onLayout={({ nativeEvent }) => {
            // y is measured from the parent. The guide is a direct child of the scrolled content,
            // so the number can go to scrollTo as it is; inside another wrapper it would be too
            // small.
            guideTop.current = nativeEvent.layout.y;
          }}
          style={[BaseStyle.row, styles.guide]}
        >
          <Text style={styles.heading}>贡献值攻略</Text>
          <Touchable hitSlop={10} onPress={() => newRouteTo('viprecord')} style={BaseStyle.row}>
            <Text style={styles.linkText}>贡献值明细</Text>
            <ChevronRight size={14} color={night.faint} />
          </Touchable>
        </View>
        <ContributionCard standing={standing} />

        <Text style={styles.heading}>等级排行榜</Text>
        <Podium list={data.list} />
        {data.list.slice(3).map((entry) => (
          <RankItem key={`${entry.rank} ${entry.id}`} {...entry} />
        ))}
        <Text style={[styles.heading, styles.mine]}>我的排名</Text>
        <RankItem
          rank={data.rank}
          avatar={avatar}
          level_id={level_id}
          username={nicker}
          contribute={contribute}
        />
        <BottomSafeSpacer backgroundColor={night.ground} />
      </ScrollView>
    </Page>
  );
});

const styles = StyleSheet.create({
  dark: { backgroundColor: night.ground },
  top: { gap: spaces.s, paddingHorizontal: PD_20, paddingTop: spaces.s, paddingBottom: spaces.l },
  who: { flex: 1, fontSize: 14, color: night.text },
  link: { gap: spaces.xs },
  linkText: { fontSize: 13, lineHeight: 18, color: night.faint },
  guide: { justifyContent: 'space-between', paddingRight: PD_20 },
  heading: { margin: PD_20, fontSize: 18, lineHeight: 25, fontWeight: '600', color: night.text },
  mine: { marginBottom: 0 },
});
