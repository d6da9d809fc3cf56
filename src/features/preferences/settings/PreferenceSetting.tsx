/*
 * Shows the recommendation switch with the student's chosen directions and areas. The outer
 * component records the visit and holds no state; the inner one owns a RecommendationSettings and
 * renders from its observable fields. Directions are edited on another page, so the record is read
 * again each time this page gains focus. Areas are edited here in a sheet, whose ticks remain a
 * local draft until they are confirmed and handed to the store.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SwitchItem } from '#/account/settings/SwitchItem';
import { PageNames, usePostAnalysisData } from '#/api/analytics';
import { PD_14 } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { ChevronRight } from '#/ui/icons';
import { Page } from '#/ui/page/Page';
import { useVisit } from '#/ui/page/useVisit';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { AreaSheet } from '../AreaSheet';
import { sayNotLoaded } from '../notices';
import { RecommendationSettings } from './RecommendationSettings';

/** Whether recommendations are personal, and what they follow. */
export const PreferenceSetting = observer(function PreferenceSetting() {
  useVisit(usePostAnalysisData(PageNames.Preferenceset).postAnalyticsData);
  // A change of id_guest remounts Settings, so the store, the draft ticks and an open sheet of the
  // former student are dropped together.
  return <Settings key={useUserStore().info?.id_guest} />;
});

const Settings = observer(function Settings() {
  // The initializer form builds one store per mount; a plain `new` in the body would make another
  // on each render.
  const [settings] = useState(() => new RecommendationSettings());
  // `void` hides the promise, because React would take a returned value for the effect's cleanup.
  useEffect(() => void settings.getArea(), [settings]);
  // useCallback keeps the callback the same between renders. A new one each time would run the
  // focus effect again after every render and so ask the server in a loop.
  useFocusEffect(useCallback(() => void settings.onGetPreference(), [settings]));
  const { saved } = settings;

  const [isSheetOpen, setSheetOpen] = useState(false);
  // The draft as comma-joined area ids, in the form that saveCountry sends.
  const [ticks, setTicks] = useState('');
  const openSheet = () => {
    // Until a record is read the draft would start empty, and confirming it could replace areas
    // the server already holds.
    if (!saved) return sayNotLoaded();
    // Tries again if the list did not arrive on mount; once it is filled, getArea returns at once.
    void settings.getArea();
    // Starting from the saved areas drops ticks left by a sheet closed without confirming. Areas
    // with ids 3 and 8 give "3,8".
    setTicks(saved.areas.map(({ id }) => id).join(','));
    setSheetOpen(true);
  };

  return (
    <Page
      title="偏好设置"
      status={settings.hasFailed ? 'error' : 'success'}
      onRefresh={() => void settings.onGetPreference()}
    >
      <ScrollView style={styles.page}>
        <View style={styles.row}>
          <Text style={styles.label}>个性化推荐设置</Text>
          <SwitchItem
            label="个性化推荐设置"
            status={settings.status}
            toggleSwitch={settings.toggleSwitch}
          />
        </View>
        <Text style={styles.note}>
          关闭按钮后，我们将无法根据您的方向偏好，为您推荐感兴趣的内容，关闭或打开个性化推荐设置后，回到各页面下拉刷新即可生效
        </Text>
        <NamesRow
          label="方向偏好"
          names={saved?.preference.map(({ cname_clss }) => cname_clss)}
          onPress={() => newRouteTo(addressTo('preference', { type: 'setting' }))}
        />
        <NamesRow
          label="地区偏好"
          names={saved?.areas.map(({ name }) => name)}
          onPress={openSheet}
        />
      </ScrollView>
      <AreaSheet
        isVisible={isSheetOpen}
        options={settings.areaOptions}
        ticks={ticks}
        note="我们将根据您的地区偏好，为您推荐感兴趣的内容"
        onTick={setTicks}
        onClose={() => setSheetOpen(false)}
        onConfirm={() => void settings.saveCountry(ticks)}
      />
    </Page>
  );
});

type RowProps = { label: string; names?: string[]; onPress: () => void };

/**
 * Before the first record `names` is undefined and becomes an empty list, which leaves the row
 * blank but still pressable.
 */
const NamesRow = ({ label, names = [], onPress }: RowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Touchable aria-label={`${label} ${names.join('/')}`} onPress={onPress} style={styles.value}>
      <Text numberOfLines={1} style={styles.names}>
        {names.join('/')}
      </Text>
      <ChevronRight size={16} color={colors.faint} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  page: { paddingTop: 8, backgroundColor: colors.page },
  row: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 1,
    paddingHorizontal: PD_14,
    backgroundColor: colors.white,
  },
  label: { fontSize: 15, color: colors.title },
  note: { padding: PD_14, paddingTop: 8, fontSize: 12, lineHeight: 18, color: colors.faint },
  value: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', marginLeft: 24 },
  names: { flex: 1, marginRight: 4, fontSize: 14, textAlign: 'right', color: colors.faint },
});
