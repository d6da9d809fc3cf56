import { observer } from 'mobx-react-lite';
import { type Ref, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { adaptW, HEIGHT_NAVBAR, WIDTH } from '#/core/device/layout';
import { useAppStore, useHomeStore } from '#/core/state/useStores';
import { NetworkErrorPicture } from '#/ui/pictures/NetworkErrorPicture';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Advertise } from '../blocks/Advertise';
import { StudyAbroadNews } from '../blocks/StudyAbroadNews';
import { StudyNews } from '../blocks/StudyNews';
import { AdExposure } from './AdExposure';
import { ColumnGrid } from './ColumnGrid';
import type { MasonryHandle } from './MasonryList';
import { Waterfall } from './Waterfall';

type Props = {
  ref: Ref<MasonryHandle>;
  onRefresh: () => void;
  onScroll: (offset: number, contentHeight: number) => void;
};

/** The home tab's first page. What has come stays on it when the network goes. */
export const Recommendations = observer(function Recommendations(props: Props) {
  const { isConnected } = useAppStore();
  const { loadingStatus, waterfall } = useHomeStore();
  // The cards of the start only keep the places of real ones, and have no id.
  const hasCome = loadingStatus === 'success' || waterfall.list.some(({ id }) => id != null);
  const hasList = isConnected || hasCome;
  // Outlives the list, so that an ad in view isn't counted again when the network returns.
  const [exposure] = useState(() => new AdExposure());

  const { onScroll } = props;
  // The list comes back at its top, and says nothing of it.
  useEffect(() => {
    if (!hasList) onScroll(0, 0);
  }, [hasList, onScroll]);

  return (
    <View style={styles.page}>
      {hasList ? (
        <Waterfall {...props} exposure={exposure} header={<ListHeader />} />
      ) : (
        <View style={styles.offline}>
          <NetworkErrorPicture />
          <Text style={styles.hint}>网络连接不可用</Text>
        </View>
      )}
    </View>
  );
});

const ListHeader = observer(function ListHeader() {
  const { index: group } = useAppStore().abtest;
  const hasTopicAd = Boolean(useHomeStore().topicAd?.length);
  return (
    <View style={styles.header}>
      <ColumnGrid />
      <StudyNews />
      {group === 'a' && hasTopicAd && <Advertise />}
      {group === 'b' && (
        <>
          <StudyAbroadNews />
          <Text style={styles.heading}>相关推荐</Text>
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  /** The search band lies over its top. */
  page: { flex: 1, paddingTop: HEIGHT_NAVBAR },
  header: { paddingBottom: 10 },
  heading: {
    marginTop: 16,
    fontSize: adaptW(16),
    lineHeight: adaptW(22),
    fontWeight: '600',
    color: colors.title,
  },
  offline: {
    position: 'absolute',
    top: 40,
    width: WIDTH,
    bottom: 0,
    justifyContent: 'center',
    alignItems: 'center',
  },
  hint: { marginTop: 12, fontSize: 14, lineHeight: 20, color: colors.faint },
});
