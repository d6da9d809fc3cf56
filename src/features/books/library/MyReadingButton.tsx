/*
 * Floats a button over the page's right edge that leads to the student's shelf, or through the
 * login with the shelf as the place to go afterwards.
 */
import { StyleSheet } from 'react-native';
import { ClickTypes, EventTypes, postClick } from '#/api/analytics';
import { queryClient } from '#/core/cache/queryClient';
import { stores } from '#/core/state/stores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { handbookShelfQueryKey } from '../queries';

function openShelf(page: number) {
  // Read from the store at the press, so the button need not observe it. A signed-in student's
  // cached shelf is invalidated before the page opens, so progress made since is fetched.
  const { info } = stores.userStore;
  if (info) void queryClient.invalidateQueries({ queryKey: handbookShelfQueryKey(info.id_guest) });
  void postClick(EventTypes.ButtonEvent, page, {}, info ? ClickTypes.MyRead : ClickTypes.Login);
  newRouteTo(
    info ? 'datarecord' : addressTo('login', { redirectUrl: 'datarecord', module_tag: 3 }),
  );
}

export const MyReadingButton = ({ pageName }: { pageName: number }) => (
  <Touchable aria-label="我的在读" onPress={() => openShelf(pageName)} style={styles.button}>
    <SizedPicture source="mobile/database/index/reading-mine.png" width={88} height={86} />
  </Touchable>
);

const styles = StyleSheet.create({ button: { position: 'absolute', right: 0, bottom: 150 } });
