/*
 * Shows the levels of a region choice as tabs above a pager, in a sheet that rises over the page.
 * The store's selectTab says which level is current: a tab press or a pick changes it, the Level
 * concerned then has the pager turned to it, and a swipe that settles elsewhere is written back. A
 * finished pick reaches the outside through the store alone; nothing here closes the sheet on it.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseStyle, HEIGHT, PD_20 } from '#/core/device/layout';
import { X } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import type { LayerControl } from '#/ui/layers/useLayer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { Pager, type PagerHandle } from '#/ui/lists/Pager';
import { LoadingView } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { RegionTab } from './pickRegion';
import type { RegionPickStore } from './RegionPickStore';

type Props = { layer: LayerControl; store: RegionPickStore };

/** Province, city and district, one after the other. */
export function RegionPickerModal({ layer: { isOpen, close }, store }: Props) {
  useModalLock('region-picker-modal', isOpen);
  return (
    <Layer isOpen={isOpen} motion="rise" duration={200} onBackdrop={close} onBack={close}>
      <View style={styles.sheet}>
        <View style={BaseStyle.row}>
          <Text style={styles.title}>请选择所在区域</Text>
          <Touchable aria-label="关闭" onPress={close} style={styles.close}>
            <X size={22} color={colors.faint} />
          </Touchable>
        </View>
        <Levels store={store} />
      </View>
    </Layer>
  );
}

/**
 * Reads the store as an observer, so the modal around it need not be one. The keys join the index
 * with the id picked one level up: going from region 7 to region 8 on the first tab turns the
 * second key from "1 7" into "1 8", which mounts a fresh Level with its own scroll position and
 * layout flag.
 */
const Levels = observer(function Levels({ store }: Pick<Props, 'store'>) {
  const { pages, selectTab, status } = store;
  const pager = useRef<PagerHandle>(null);
  // The page last asked for by code. With 2 in here a settling at 2 is ignored, while a swipe back
  // to 1 calls updateTabIndex(1); level 1 then becomes current and its effect sets this to 1 too.
  const turnedTo = useRef(0);
  const turnTo = (index: number) => {
    // Set before the pager moves, so that follow already compares with the new target when the
    // turn ends.
    turnedTo.current = index;
    pager.current?.setPage(index);
  };
  // The end of a turn of our own says nothing new, and may come after the next pick.
  const follow = (index: number) => index !== turnedTo.current && store.updateTabIndex(index);
  /** A level is another one when it lies under another region. */
  const keyOf = (index: number) => `${index} ${pages[index - 1]?.id}`;

  return (
    <View style={styles.levels}>
      <View role="tablist" style={[styles.tabs, BaseStyle.bottomLine]}>
        {pages.map(({ name }, index) => (
          <Touchable
            key={keyOf(index)}
            role="tab"
            aria-selected={index === selectTab}
            onPress={() => store.updateTabIndex(index)}
            style={[styles.tab, index === selectTab && styles.currentTab]}
          >
            <Text numberOfLines={1} style={[styles.name, index === selectTab && styles.chosen]}>
              {name}
            </Text>
          </Touchable>
        ))}
      </View>
      <LoadingView loadingStatus={status} failureTop={40} onRefresh={() => void store.quaryAreas()}>
        <Pager ref={pager} onSettled={follow}>
          {pages.map((tab, index) => (
            <Level
              key={keyOf(index)}
              tab={tab}
              isCurrent={index === selectTab}
              onDue={() => turnTo(index)}
              onPick={(item) => store.updateSelect(index, item)}
            />
          ))}
        </Pager>
      </LoadingView>
    </View>
  );
});

type LevelProps = {
  tab: RegionTab;
  isCurrent: boolean;
  /** It is the current one and laid out: only now can the pager turn to it. */
  onDue: () => void;
  onPick: (index: number) => void;
};

/**
 * A level that a pick has just added is current from its first render but has no layout yet, so
 * the turn waits until both hold. The flag is not reset while the level stays mounted, and a later
 * return to it turns the pager without waiting.
 */
function Level({ tab, isCurrent, onDue, onPick }: LevelProps) {
  const [isLaidOut, setLaidOut] = useState(false);
  // onDue is a new function at each render of Levels. As an effect event it is called in its
  // latest form without being a dependency, so a render that leaves both flags alone does not turn
  // the pager again.
  const turnHere = useEffectEvent(onDue);
  useEffect(() => {
    if (isCurrent && isLaidOut) turnHere();
  }, [isCurrent, isLaidOut]);

  return (
    <ScrollView onLayout={() => setLaidOut(true)} style={styles.level}>
      {tab.list.map(({ id, name }, index) => (
        <Touchable
          key={id}
          role="radio"
          aria-checked={id === tab.id}
          onPress={() => onPick(index)}
          style={styles.row}
        >
          <Text style={[styles.name, id === tab.id && styles.chosen]}>{name}</Text>
        </Touchable>
      ))}
      <BottomSafeSpacer />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
    backgroundColor: colors.white,
  },
  title: { flex: 1, marginLeft: PD_20, fontSize: 17, fontWeight: '600', color: colors.title },
  close: { padding: 16 },
  levels: { height: Math.min(500, HEIGHT - 120) },
  tabs: { flexDirection: 'row', gap: 24, height: 40, paddingHorizontal: PD_20 },
  tab: {
    flexShrink: 1,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  currentTab: { borderColor: colors.link },
  level: { flex: 1 },
  row: { height: 48, justifyContent: 'center', paddingHorizontal: PD_20 },
  name: { fontSize: 15, lineHeight: 21, color: colors.title },
  chosen: { fontWeight: '500', color: colors.link },
});
