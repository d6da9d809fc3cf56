/*
 * Lists the student's shipping addresses, and lets them be chosen, edited, added or deleted. The
 * addresses and their loading status live in the user store; this screen asks for loads and
 * deletions and redraws as an observer. Opened with a `callBack` it serves as a picker: a tap
 * hands over the address and goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { ShippingAddress } from '#/account/types';
import type { Id } from '#/api/catalogue/Id';
import { useUserStore } from '#/core/state/useStores';
import { RootNavigation } from '#/navigation/RootNavigation';
import type { ScreenProps } from '#/navigation/screenProps';
import { SafeBtn } from '#/ui/buttons/SafeBtn';
import { ModalAlert, type Question } from '#/ui/dialogs/ModalAlert';
import { useLayer } from '#/ui/layers/useLayer';
import { AppleStyleSwipeableRow } from '#/ui/lists/AppleStyleSwipeableRow';
import { useOneOpenRow } from '#/ui/lists/useOneOpenRow';
import { EmptyView } from '#/ui/loading/EmptyView';
import { LoadingView } from '#/ui/loading/LoadingView';
import { Page } from '#/ui/page/Page';
import { useGoBack } from '#/ui/page/useGoBack';
import { colors } from '#/ui/theme';
import { AddressItem } from './AddressItem';
import type { AddressCallBack } from './addressRules';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** With a `callBack`, a tap chooses an address. */
    address: { callBack?: AddressCallBack };
  }
}

export const AddressList = observer(function AddressList({ route }: ScreenProps<'address'>) {
  const { callBack } = route.params;
  const userStore = useUserStore();
  const { address: addresses, addressStatus, info } = userStore;
  const navigation = useNavigation();
  const goBack = useGoBack();
  const ask = useLayer<Question>();

  // Serves three ends: the load on opening or on a change of student, the refresh after a failure,
  // and the editor's `callBack`. In the last case the saved address handed to it is ignored and
  // the whole list is loaded again.
  const reload = () => void userStore.loadAddressList();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each student has a list of their own
  useLayoutEffect(reload, [info?.id_guest]);

  const onOpen = (address: ShippingAddress) => {
    // Once the screen is on its way out it is no longer focused, so a second quick tap can't
    // choose again or go back twice.
    if (typeof callBack !== 'function' || !navigation.isFocused()) return;
    callBack(address);
    goBack();
  };
  // Called without an address it opens the empty form, with type 0.
  const edit = (address?: ShippingAddress) =>
    RootNavigation.navigate('editaddress', { type: address ? 1 : 0, address, callBack: reload });
  // Just opens the question; the id waits in the closure until the student confirms.
  const deleteAddress = (id: Id) => ask.open({ onConfirm: () => void userStore.deleteAddress(id) });

  const closeOthers = useOneOpenRow();

  // Copying `addresses` reads each entry during this render, so the observer notices additions and
  // removals, and `FlatList` gets a new array to compare. The status counts only while there are
  // no addresses: a reload leaves the present rows standing.
  return (
    <Page title="收货地址">
      {addresses.length > 0 ? (
        <FlatList
          data={[...addresses]}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <AppleStyleSwipeableRow
              rightMenu={[
                { text: '删除', color: colors.danger, onPress: () => deleteAddress(item.id) },
              ]}
              onSwipeableWillOpen={closeOthers}
            >
              <AddressItem address={item} onPress={() => onOpen(item)} onEdit={() => edit(item)} />
            </AppleStyleSwipeableRow>
          )}
        />
      ) : (
        <LoadingView loadingStatus={addressStatus} failureTop={160} onRefresh={reload}>
          <EmptyView title="您还没有添加收货地址" pictureWidth={300} />
        </LoadingView>
      )}
      <SafeBtn onPress={() => edit()}>新增收货地址</SafeBtn>
      <ModalAlert layer={ask} content="确定要删除该地址吗？" viewStyle={styles.question} />
    </Page>
  );
});

const styles = StyleSheet.create({ question: { width: 300 } });
