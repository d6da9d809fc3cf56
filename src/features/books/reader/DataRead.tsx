import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { HEIGHT, HEIGHT_NAVBAR, HEIGHT_STATUSBAR, IS_IOS, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { useLayer } from '#/ui/layers/useLayer';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useVisit } from '#/ui/page/useVisit';
import { bookShare } from '../bookShare';
import { useHandbookReaderQuery } from '../queries';
import { DrawerSideBar } from './DrawerSideBar';
import { LoginModal } from './LoginModal';
import { PageTurner, type PageTurnerHandle } from './PageTurner';
import { Reader } from './Reader';
import { Toolbar } from './Toolbar';
import { useShelfRefresh } from './useShelfRefresh';

type Params = { id?: Id; page?: string | number };

declare module '#/navigation/screenProps' {
  interface RouteParams {
    dataread: Params;
  }
}

/** What the pictures are asked for in; they are drawn in the room that there is. */
const PAGE_SIZE = {
  width: WIDTH,
  height: HEIGHT - HEIGHT_NAVBAR - HEIGHT_STATUSBAR - (IS_IOS ? 60 : 20),
};

export const DataRead = ({ route: { params } }: ScreenProps<'dataread'>) => (
  <Book key={params.page} id={params.id} page={params.page} />
);

const Book = observer(function Book({ id, page }: Params) {
  useVisit(PageNames.DataRead, { f_related_id: id });
  const { info } = useUserStore();
  const isGuest = !info?.token;
  const { data: content, status, reload } = useHandbookReaderQuery(id, info?.id_guest);
  const book = content?.info;
  useShelfRefresh(info?.id_guest);

  // A swipe to the right turns a page here.
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);

  const turner = useRef<PageTurnerHandle>(null);
  const login = useLayer<string>();
  const [reader] = useState(
    () =>
      new Reader(id, page, {
        turnBy: (pages) => turner.current?.turnBy(pages),
        jumpTo: (index) => turner.current?.jumpTo(index),
        askForLogin: login.open,
      }),
  );
  useLayoutEffect(() => reader.show(content, isGuest), [reader, content, isGuest]);
  useEffect(() => reader.leave, [reader]);

  const pictures = reader.pages.map(({ handbook_img }) => optimizedImage(handbook_img, PAGE_SIZE));
  const bookId = book?.id ?? id;
  const shareOption = {
    ...bookShare(book),
    shareLink: `${ShareUrlPrefix()}/database/index?id=${bookId}`,
    shareWXMinPath: `/subpages/database/reader/index?id=${bookId}&page=${reader.marked + 1}&from=app`,
  };

  return (
    <Page
      header={<HeaderV2 left title={book?.name_hb ?? ''} shareOption={shareOption} />}
      status={status}
      onRefresh={reload}
    >
      <View style={styles.body}>
        <View style={styles.pages}>
          {pictures.length > 0 && (
            <PageTurner
              key={pictures.length}
              ref={turner}
              pictures={pictures}
              firstIndex={reader.index}
              onRest={(index) => reader.restAt(index)}
              onPress={(picture) => stores.imageStore.openModal(picture, false)}
            />
          )}
        </View>
        <Toolbar reader={reader} />
        <BottomSafeSpacer />
        <DrawerSideBar reader={reader} book={book} />
      </View>
      <LoginModal layer={login} onConfirm={() => newRouteTo(login.value ?? 'login')} />
    </Page>
  );
});

const styles = StyleSheet.create({
  body: { flex: 1 },
  pages: { flex: 1, backgroundColor: 'black' },
});
