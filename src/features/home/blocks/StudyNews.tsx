/*
 * Shows the latest headlines in turn between a heading and an arrow. The titles come from the home
 * store and go to TitleCarousel, which takes no touches itself, so a tap on a headline reaches the
 * box and opens the list, not that article.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useHomeStore } from '#/core/state/useStores';
import { Picture } from '#/ui/pictures/Picture';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { recordTap } from '../recordTap';
import { CONTENT_WIDTH } from './contentWidth';
import { TitleCarousel } from './TitleCarousel';

/**
 * Follows the width: 350 gives 49, which leaves 43 for the carousel and 25 for the heading.
 */
const HEIGHT = 0.14 * CONTENT_WIDTH;

/** The latest headlines in one line. It leads to all articles. */
export const StudyNews = observer(function StudyNews() {
  const { latest_article } = useHomeStore();
  const open = usePressGuard(
    () => {
      // The login isn't awaited, so the tap is recorded right after it has started, however it
      // ends.
      void stores.onePassStore.login('studyabroadinfo');
      recordTap('跳转到资讯列表', ClickTypes.ArticleListV2);
    },
    600,
    'run',
  );
  // Has to stay below the hooks, which React needs in the same order on every render. It also
  // keeps an empty list from the carousel, which divides by the number of titles.
  if (latest_article.length === 0) return null;

  return (
    <Touchable aria-label="留学快讯" activeOpacity={0.8} style={styles.box} onPress={() => open()}>
      <Picture source={GROUND} style={styles.ground} />
      <Picture source={HEADING} contentFit="contain" style={styles.heading} />
      <View style={styles.line} />
      <TitleCarousel
        titles={latest_article.map(({ title }) => title)}
        height={HEIGHT - 6}
        style={styles.titles}
      />
      <Picture source={ARROW} style={styles.arrow} />
    </Touchable>
  );
});

const GROUND = contentUrl('orv-app/home/study_bg.png');
const HEADING = contentUrl('orv-app/home/study_text.png');
const ARROW = contentUrl('orv-app/home/study_icon.png');

/**
 * The titles get a fixed width, 223 of 350, so a long one wraps within it and can't push the arrow
 * aside.
 */
const styles = StyleSheet.create({
  box: {
    height: HEIGHT,
    marginTop: 14,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 6,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px #2C5AA01A',
  },
  ground: { ...StyleSheet.absoluteFill, borderRadius: 6 },
  heading: { width: adaptW(47), height: HEIGHT - 24 },
  line: { width: 1, height: 22, backgroundColor: colors.line },
  titles: { width: Math.round(CONTENT_WIDTH) - 127 },
  arrow: { width: 18, height: 18 },
});
