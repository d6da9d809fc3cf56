/*
 * Lets a student tick the directions that recommendations should follow, and saves them. The
 * groups on offer and the stored choice load independently; the choice is merged into ticks
 * already made when it arrives. Ticks are one comma string of ids, which the chips read and
 * toggling rewrites. Saving needs the stored choice to be loaded and at least one tick, and
 * success leaves the screen and tells the lists to refresh.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageNames, usePostAnalysisData } from '#/api/analytics';
import { type MajorClassGroup, useAppConfigCategoryClassQuery } from '#/api/appConfig';
import { api } from '#/api/catalogue';
import { HEIGHT, WIDTH } from '#/core/device/layout';
import { toast } from '#/core/toast/toast';
import { classGroups } from '#/filters/classGroups';
import { holds, idsIn, toggle } from '#/filters/frame/chosen';
import type { ScreenProps } from '#/navigation/screenProps';
import { WideButton } from '#/ui/buttons/WideButton';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { Info } from '#/ui/icons';
import { LoadingView } from '#/ui/loading/LoadingView';
import { statusOf } from '#/ui/loading/statusOf';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { useGoBack } from '#/ui/page/useGoBack';
import { useVisit } from '#/ui/page/useVisit';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { announceChange, sayNotLoaded } from '../notices';
import { useOwnRecord } from '../useOwnRecord';
import { readPreference } from './readPreference';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** "list" where the student didn't ask for the screen, and may skip it. */
    preference: { type?: string };
  }
}

/** The directions that recommendations follow. */
export function Preference({ route }: ScreenProps<'preference'>) {
  useVisit(usePostAnalysisData(PageNames.Preference).postAnalyticsData);
  const goBack = useGoBack();
  // 'list' adds the skip button. It is also the key of the choice below, so another type mounts
  // that part afresh, without the earlier ticks.
  const { type } = route.params;
  return (
    <View style={styles.page}>
      <SizedPicture
        source="orv-app/preference/background-image.png"
        width={WIDTH}
        height={HEIGHT}
        contentFit="fill"
        style={styles.backdrop}
      />
      <View>
        <HeaderV2 title="方向偏好" hiddenRight style={styles.header} />
        {type === 'list' && (
          <Touchable onPress={goBack} style={styles.skip}>
            <Text style={styles.chipText}>跳过设置</Text>
          </Touchable>
        )}
      </View>
      <Choice key={type} />
      <BottomSafeSpacer />
    </View>
  );
}

/**
 * Only a failure of the stored choice reaches the loading view; while it is still loading, the
 * view follows the options alone. Chips can therefore be ticked before the stored ids are known.
 */
const Choice = observer(function Choice() {
  const options = useAppConfigCategoryClassQuery();
  const groups = options.data?.data;
  const saved = useOwnRecord(readPreference);

  const [ids, setIds] = useState('');
  // Remembers which loaded record has been merged, so that each one is merged once.
  const [taken, setTaken] = useState(saved.value);
  // State is set during render, which React allows for a component's own state: it renders again
  // at once, before the children. The condition must turn false afterwards, or this would loop.
  if (saved.value && saved.value !== taken) {
    // Made strings because a Set would keep 101 and '101' as two entries.
    const stored = saved.value.preference.map(({ id_clss }) => String(id_clss));
    // Stored ids come first, then new ticks, without repeats: stored 101 and 102 with ticks
    // '103,101' give '101,102,103'. Replacing the ticks instead would lose what was chosen during
    // loading.
    setIds([...new Set([...stored, ...idsIn(ids)])].join(','));
    setTaken(saved.value);
  }

  const { submit } = useSubmit(async (leave) => {
    // Saving before this is known would send the new ticks without the stored ones.
    if (!saved.value) return sayNotLoaded();
    // An empty choice can't be saved; the student has to keep at least one direction.
    if (!ids) return toast.text('请先选择偏好方向');
    try {
      const { code, message } = await api.preference.create({ id_clss: ids });
      // A refusal shows the server's own message, while a rejected request ends in the catch with
      // a general one. Neither leaves the screen, so the ticks remain for another try.
      if (code !== 0) return toast.error(message);
      leave();
      announceChange();
    } catch {
      toast.error('提交失败');
    }
  });

  // Loads again only what is missing, so a retry after one failure doesn't fetch the other part
  // anew. Both may run if both are missing.
  const refresh = () => {
    if (!saved.value) saved.reload();
    if (!options.data) void options.refetch();
  };

  return (
    <>
      <LoadingView
        loadingStatus={saved.status === 'error' ? 'error' : statusOf(options)}
        failureTop={100}
        onRefresh={refresh}
      >
        <ScrollView contentContainerStyle={styles.groups}>
          {classGroups(Array.isArray(groups) ? groups : [], true).map((group) => (
            <Group
              key={group.id}
              group={group}
              ids={ids}
              onSelect={(id) => setIds(toggle(ids, id))}
            />
          ))}
        </ScrollView>
      </LoadingView>
      <View style={styles.footer}>
        <View style={styles.hintLine}>
          <Info size={14} color={colors.faint} style={styles.hintIcon} />
          <Text style={styles.hint}>
            我们将根据您的方向偏好，为您推荐感兴趣的内容，您也可至
            <Text style={styles.bold}>“我的”-“设置”-“偏好设置”</Text>
            修改您的偏好。
          </Text>
        </View>
        <WideButton label="我选好了" onPress={submit} />
      </View>
    </>
  );
});

type GroupProps = { group: MajorClassGroup; ids: string; onSelect: (id: number) => void };

/**
 * Keeps no ticks itself: it gets the whole string and reports the pressed id, so all groups work
 * on one selection. A group without children shows just its head, whose icon is found by the
 * group's id.
 */
const Group = ({ group, ids, onSelect }: GroupProps) => (
  <View>
    <View style={styles.groupHead}>
      <SizedPicture source={`orv-app/preference/icon-${group.id}.png`} width={18} />
      <Text style={styles.groupName}>{group.name}</Text>
    </View>
    <View style={styles.chips}>
      {group.children?.map(({ id, name }) => {
        // Drives the announced state and both styles, so what is read out and what is seen agree.
        const isChosen = holds(ids, id);
        return (
          <Touchable
            key={id}
            role="checkbox"
            aria-checked={isChosen}
            onPress={() => onSelect(id)}
            style={[styles.chip, isChosen && styles.chosenChip]}
          >
            <Text numberOfLines={1} style={[styles.chipText, isChosen && styles.chosenText]}>
              {name}
            </Text>
          </Touchable>
        );
      })}
    </View>
  </View>
);

/**
 * Three chips fit a row because the 50 taken off the width covers the padding of 28 and two gaps
 * of 10, with 2 to spare. At a width of 390 a chip is about 113.3, and the row with gaps and
 * padding takes 388. A larger gap or padding needs a larger number there, or the third chip wraps.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  backdrop: { position: 'absolute', top: 0 },
  header: { backgroundColor: 'transparent' },
  skip: {
    position: 'absolute',
    zIndex: 11,
    right: 0,
    bottom: 0,
    height: 44,
    paddingHorizontal: 14,
    justifyContent: 'center',
  },
  groups: { gap: 22, padding: 14 },
  groupHead: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 12 },
  groupName: { fontSize: 16, fontWeight: '600', color: colors.title },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    width: (WIDTH - 50) / 3,
    height: 38,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.m,
    backgroundColor: '#EDEFF4',
  },
  chosenChip: { borderWidth: 1, borderColor: colors.brand, backgroundColor: colors.brandSoft },
  chipText: { fontSize: 14, color: colors.text },
  chosenText: { fontWeight: '500', color: colors.brand },
  footer: { gap: 10, padding: 14, paddingTop: 10, backgroundColor: colors.white },
  hintLine: { flexDirection: 'row', gap: 5 },
  hintIcon: { marginTop: 2 },
  hint: { flex: 1, fontSize: 12, lineHeight: 18, color: colors.faint },
  bold: { fontWeight: '700', color: colors.text },
});
