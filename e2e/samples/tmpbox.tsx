/*
 * Draws four rows of filter titles against one bar state: boxed titles first, then the plain
 * component with type 2 and chosen names, with type 2 and no names, and without a type. A press in
 * any row goes through tapTitle, and its result reaches all four rows at once.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { tapTitle } from '#/filters/tapTitle';
import { AnimatedDropDown } from '#/filters/titles/boxed/AnimatedDropDown';
import { AnimatedDropDown as Plain } from '#/filters/titles/AnimatedDropDown';
import { AiMajor, TabMajorV2B1, TabUniv } from '#/filters/listFilterTables';
import { Page } from '#/ui/page/Page';
/**
 * Chosen names are picked with the id as array index: id 1 in the second row gives 类别（3）. An id
 * past the end gives undefined, the same as passing no name.
 */
export function Sample() {
  const [bar, setBar] = useState({ currentTab: 1, show: true });
  // The result replaces the whole state instead of being merged, so it must carry both currentTab
  // and show.
  const press = (w: boolean, i: number) => setBar(tapTitle(bar, w, i));
  return (
    <Page title="x">
      <View style={{ flexDirection: 'row', gap: 8, padding: 14, backgroundColor: '#F7F9FC' }}>
        {AiMajor.map(({ id, name }) => (
          <AnimatedDropDown key={id} title={name} name={id === 2 ? '更多（3）' : ''} index={id} curTab={bar.currentTab} show={bar.show} onPress={press} />
        ))}
      </View>
      <View style={{ flexDirection: 'row', gap: 8, height: 46, paddingHorizontal: 20 }}>
        {TabMajorV2B1.map(({ id, name }) => (
          <Plain key={id} type={2} title={name} name={['地区/排名（2）', '类别（3）', '', '智能排序', '更多（12）'][id]} defaultName="智能排序" index={id} curTab={bar.currentTab} show={bar.show} onPress={press} />
        ))}
      </View>
      <View style={{ flexDirection: 'row', gap: 8, height: 46, paddingHorizontal: 20 }}>
        {TabMajorV2B1.map(({ id, name }) => (
          <Plain key={id} type={2} title={name} defaultName="智能排序" index={id} curTab={bar.currentTab} show={bar.show} onPress={press} />
        ))}
      </View>
      <View style={{ flexDirection: 'row', gap: 8, height: 46, paddingHorizontal: 20 }}>
        {TabUniv.map(({ id, name }) => (
          <Plain key={id} title={name} name={['', '', '伦敦'][id]} index={id} curTab={bar.currentTab} show={bar.show} onPress={press} />
        ))}
      </View>
    </Page>
  );
}
