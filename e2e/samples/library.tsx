/*
 * Shows a searchable list of universities under a header that changes height with the scroll.
 * useLibraryHeader is the hub: it supplies the props for the list, the height of the picture
 * behind, the place of the drop-down and the functions for the tabs. The typed word drives the
 * paged list, and submitting it calls on the header to scroll. The first tab opens its menu by way
 * of the header, which is given menu.show, while closing goes straight to the menu.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '#/api/catalogue';
import { contentUrl } from '#/core/contentUrl';
import { adaptW, WIDTH } from '#/core/layout';
import { toast } from '#/core/toast';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { FilterTab } from '#/ui/dialogs/FilterTab';
import { useDropDown } from '#/ui/dialogs/useDropDown';
import { PagedList } from '#/ui/lists/PagedList';
import type { ServerPage } from '#/ui/lists/readPage';
import { usePagedList } from '#/ui/lists/usePagedList';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { LibraryHeader } from '#/ui/scroll/LibraryHeader';
import { useLibraryHeader } from '#/ui/scroll/useLibraryHeader';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Button } from './parts/Button';

type University = { id: number; univ_name: string };

/**
 * The two filter sizes scale with the screen through adaptW, while `end` is given as it is. Being
 * outside the component, the object keeps one identity across renders.
 */
const SIZES = { filterHeight: adaptW(44), filterGap: adaptW(12), end: 72 };
/**
 * Defined once outside the component, so the list gets the same function at each render.
 */
const idOf = ({ id }: University) => id;

/** A list under a header that shrinks. */
export function Sample() {
  const [word, setWord] = useState('');
  // Chooses between the two forms of the header's search: a button with onPress, or a field with
  // onChange and onSubmit.
  const [isButton, setButton] = useState(false);
  // Takes the word from the current render and only the page from its caller. The response is
  // handed on as it came, without a look at its code.
  const load = (page: number) =>
    api.getUnivListV3<ServerPage<University>>({ search_word: word, page });
  // The word goes in twice: as a plain value that differs only when the query does, and inside
  // `load`, which is a new function at each render.
  const list = usePagedList(word, load);
  const header = useLibraryHeader(SIZES);
  // Has to follow useLibraryHeader, whose cancelFilterMenu it takes as its callback. In return,
  // the first tab passes menu.show to the header.
  const menu = useDropDown(header.cancelFilterMenu);
  // The part common to both search forms; each spreads it and adds its own handlers.
  const search = { value: word, placeholder: '请搜索你感兴趣的大学' };

  return (
    <View style={styles.page}>
      <CacheImage
        source={{ uri: contentUrl('750x244/library.png') }}
        style={{ position: 'absolute', width: WIDTH, height: header.expandedHeight }}
      />
      <PagedList
        {...header.list}
        list={list}
        keyOf={idOf}
        renderItem={({ item }) => <Text style={styles.row}>{item.univ_name}</Text>}
      />
      <DropDownMenu
        menu={menu}
        translateY={header.dropDownTop}
        startY={header.dropDownTop}
        maskStyle={{ top: header.dropDownTop }}
      >
        <Button label="换成按钮" onPress={() => setButton(!isButton)} />
      </DropDownMenu>
      <LibraryHeader
        header={header}
        title="院校库"
        hasNews
        onBack={() => toast.info('返回')}
        onShare={() => toast.info('分享')}
        onMore={() => toast.info('更多')}
        search={
          isButton
            ? { ...search, onPress: () => toast.info('搜索') }
            : { ...search, onChange: setWord, onSubmit: header.scrollToSticky }
        }
      >
        <FilterTab
          title="地区"
          isOpen={menu.isShown}
          look={{ cell: { flex: 1 } }}
          onPress={() => (menu.isShown ? menu.close() : header.openFilterMenu(menu.show))}
        />
        <FilterTab
          title="专业类别"
          isOpen={false}
          look={{ cell: { flex: 1 } }}
          onPress={header.resetScroll}
        />
      </LibraryHeader>
    </View>
  );
}

/**
 * A line height equal to the row height centres a single line of text. A name that wrapped would
 * not fit in the 60.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  row: { height: 60, lineHeight: 60, paddingHorizontal: 20, backgroundColor: colors.white },
});
