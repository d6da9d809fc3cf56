/*
 * Loads one competition by the id of the route and shows it as a head, a strip of tabs and titled
 * sections. One array of sections feeds both the strip and the blocks below it, so a tab and its
 * section share an index. The scroll offset goes to the header's title and to the tabs, which in
 * turn scroll the page when pressed. The foot button and the materials link copy their addresses
 * through the same recorded step.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSignedClient } from '#/account/isSignedClient';
import { ClickTypes, PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { BaseStyle } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { toast } from '#/core/toast/toast';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { FootButton } from '#/ui/buttons/FootButton';
import { useDetailRecord } from '#/ui/detail/useDetailRecord';
import { TipsModal } from '#/ui/dialogs/TipsModal';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { TabStrip } from '#/ui/lists/TabStrip';
import { Page } from '#/ui/page/Page';
import { useVisit } from '#/ui/page/useVisit';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { copyOrComplain } from '../frame/copyOrComplain';
import { Paragraph, Section } from '../frame/Section';
import { useScrolledTitle } from '../frame/useScrolledTitle';
import { RaceHead } from './RaceHead';
import { RaceTimeLine } from './RaceTimeLine';
import type { RaceDetailRecord } from './records';
import { useSectionTabs } from './useSectionTabs';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    racedetail: { id?: Id };
  }
}

const PAGE = PageNames.NewRaceDetail;

export const NewRaceDetail = observer(function NewRaceDetail({ route }: ScreenProps<'racedetail'>) {
  const { id = '' } = route.params;
  const user = useUserStore().info;
  const record = useVisit(PAGE, { f_related_id: id });
  const loaded = useDetailRecord(id, api.getRaceDetail<RaceDetailRecord>, () => {});
  // Until a record has come its fields read as undefined, so what follows has to cope with missing
  // values.
  const race = loaded.record ?? {};
  const [title, onOffset] = useScrolledTitle(race.name);
  const [isSheetShown, setSheetShown] = useState(false);

  // The click is recorded before the copying, so a copy that fails is counted too. The result
  // tells the callers whether to confirm.
  const copy = (address: string) => {
    record(ClickTypes.Copy);
    return copyOrComplain(address);
  };
  // Works in order: a visitor without an account goes to the login, then an address is copied, and
  // without one a toast appears. The sheet says that the address was copied, so it opens only on a
  // truthy result. The button's label has no part in this choice.
  const onReportPress = async () => {
    if (!user) newRouteTo('login');
    else if (race.way) setSheetShown(await copy(race.way));
    else toast.info('暂无官网地址');
  };
  const materials = (address: string) => (
    <Touchable
      role="link"
      onPress={async () => (await copy(address)) && toast.text('链接已复制')}
      style={styles.materials}
    >
      <Text style={styles.link}>{address}</Text>
    </Touchable>
  );

  // The materials need both an address and a signed client, so there are three or four sections.
  // Adding them at the end keeps the indexes of the others.
  const sections = [
    { name: '参赛时间', view: <RaceTimeLine race={race} /> },
    { name: '比赛介绍', view: <Paragraph text={race.desc} /> },
    { name: '参赛要求', view: <Paragraph text={race.require_compete} /> },
    ...(race.material_url && isSignedClient(user)
      ? [{ name: '竞赛资料', view: materials(race.material_url) }]
      : []),
  ];
  const tabs = useSectionTabs(sections.length);

  // An empty picture or description is left out altogether rather than passed on as an empty
  // value.
  const header = (
    <HeaderV2
      left
      title={title}
      pageInfo={{ page: PAGE, f_related_id: id }}
      shareOption={{
        ...(race.logo_compete && { shareIcon: race.logo_compete }),
        ...(race.desc && { shareText: race.desc }),
        shareTitle: `点击查看${race.name || '竞赛'}简介`,
        shareLink: `${ShareUrlPrefix()}/competition/${id}`,
      }}
    />
  );

  // stickyHeaderIndices counts the children of the ScrollView: 0 is the head and 1 the tab strip.
  // Another child before the strip would make the wrong one stick.
  return (
    <Page header={header} status={loaded.status} onRefresh={loaded.onRefresh}>
      <ScrollView
        {...tabs.scroller}
        stickyHeaderIndices={[1]}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          onOffset(contentOffset.y);
          tabs.follow(contentOffset.y);
        }}
        style={styles.content}
      >
        <RaceHead race={race} />
        <View style={[styles.tabs, BaseStyle.bottomLine]}>
          <TabStrip
            tabsList={sections.map(({ name }, index) => ({ id: index, name }))}
            selected={tabs.selected}
            onPress={(index) => tabs.goTo(Number(index))}
            gap={26.5}
            style={styles.tab}
          />
        </View>
        {sections.map(({ name, view }, index) => (
          <Section
            key={name}
            {...tabs.place(index)}
            title={name}
            style={index === 0 && styles.first}
          >
            {view}
          </Section>
        ))}
      </ScrollView>
      <FootButton
        height={68}
        label={Number(race.join_status) === 2 ? '立即报名' : '查看竞赛官网'}
        onPress={onReportPress}
      />
      <TipsModal
        modalVisible={isSheetShown}
        lockName="race-tips-modal"
        title="提示"
        desc={'已复制竞赛官网地址到剪切板，\n可粘贴至浏览器打开报名。'}
        textStyle={styles.tip}
        onClose={() => setSheetShown(false)}
      />
    </Page>
  );
});

const styles = StyleSheet.create({
  content: { flex: 1, backgroundColor: colors.page },
  tabs: { height: 36, backgroundColor: colors.white },
  tab: { paddingTop: 7, paddingBottom: 6 },
  first: { marginTop: 0 },
  materials: { marginBottom: 58 },
  link: { fontSize: 14, lineHeight: 24, color: colors.link },
  tip: { textAlign: 'center' },
});
