/*
 * Drives a page of blocks through useSections: the hook's props go on the scroll view and the
 * blocks, its tabs and index feed the anchor bar, and a tap there calls jump. Buttons in the first
 * block change the picture height and the list handed to the hook, while the log shows the latest
 * section read with its rounded progress.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { HeaderV2 } from '#/ui/page/HeaderV2';
import { AnchorNav } from '#/ui/scroll/AnchorNav';
import { useSections } from '#/ui/scroll/useSections';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Button } from './parts/Button';

/**
 * A height of 0 marks a section that isn't rendered: 录取报告 is handed to the hook, but place(3) is
 * never called.
 */
const SECTIONS = [
  ['学校简介', 500],
  ['专业列表', 700],
  ['择校理由', 300],
  ['录取报告', 0],
  ['视频讲座', 400],
  ['留学资讯', 260],
  ['成功案例', 200],
] as const;
/**
 * The id is the position in SECTIONS. Block 0 holds the two buttons, so the first height must not
 * be 0.
 */
const sections = SECTIONS.map(([name, height], id) => ({ id, name, height }));

/** A long page with section tabs. A late picture pushes the sections down; one section is not on the page. */
export function Sample() {
  const [few, setFew] = useState(false);
  const [picture, setPicture] = useState(0);
  const [read, setRead] = useState('');
  // With few set the hook gets ids 0 to 3, yet the page still renders and places 4 to 6.
  const { page, place, scrollY, showTitle, tabs, currentIndex, jump } = useSections({
    sections: few ? sections.slice(0, 4) : sections,
    endBands: true,
    // The name is looked up in the full list, so an id resolves even when the hook's own list is
    // cut to four.
    onRead: ({ section, progress }) =>
      setRead(`${sections.find(({ id }) => id === section)?.name} ${Math.round(progress)}%`),
  });

  return (
    <View style={styles.page}>
      <HeaderV2
        title={showTitle ? '曼彻斯特大学' : ''}
        left
        scrollY={scrollY}
        style={styles.header}
      />
      {showTitle && <AnchorNav list={tabs} currentIndex={currentIndex} onPress={jump} />}
      <Animated.ScrollView {...page}>
        <View style={{ height: 200 + picture, backgroundColor: colors.brandSoft }} />
        {sections.map(({ id, name, height }) =>
          height === 0 ? null : (
            <View key={id} {...place(id)} style={[styles.section, { height }]}>
              <Text style={styles.name}>{name}</Text>
              {id === 0 && (
                <>
                  <Button label="来一张图片" onPress={() => setPicture(picture + 400)} />
                  <Button label="少一些栏目" onPress={() => setFew(!few)} />
                </>
              )}
            </View>
          ),
        )}
        <View style={{ height: 60 }} />
      </Animated.ScrollView>
      <Text aria-label="记录" style={styles.log}>
        {read}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  header: { position: 'absolute' },
  section: { marginBottom: 10, padding: 20, backgroundColor: colors.white },
  name: { fontSize: 18 },
  log: { position: 'absolute', bottom: 0, right: 0, padding: 6, backgroundColor: colors.white },
});
