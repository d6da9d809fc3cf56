/*
 * Puts the query form on its page and joins the parts that don't know each other. `useListForm`
 * holds the values; the card edits them, the modal replaces the directions through `form.enter`,
 * and the button at the foot sends them. Both the search and the note about the profile go through
 * `form.check` first, so neither gets an incomplete query.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ProfileSaveNote } from '#/account/profile/ProfileSaveNote';
import { PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { PD_20 } from '#/core/device/layout';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { WideButton } from '#/ui/buttons/WideButton';
import { useLayer } from '#/ui/layers/useLayer';
import { LoadingView } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { FormScrollView } from '#/ui/page/FormScrollView';
import { useKeyboardShift } from '#/ui/page/useKeyboardShift';
import { useVisit } from '#/ui/page/useVisit';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { ListPage } from '../ListPage';
import { SHARE } from '../listQuery';
import { ListClassModal } from './ListClassModal';
import { QueryCard } from './QueryCard';
import { profileOf, sendQuery } from './sendQuery';
import { useListForm } from './useListForm';

/**
 * The space above the card, through which the backdrop shows. The keyboard shift is reckoned from
 * it too.
 */
const CARD_TOP = 180;
/**
 * Taken off the shift: 180 - 60 passes 120 to `useKeyboardShift`.
 */
const OVER_KEYBOARD = 60;

/** Asks for directions, home university and score: which British and Australian programmes take the student? */
export function PickSchoolList({ route }: ScreenProps<'list'>) {
  useVisit(PageNames.List);
  const form = useListForm(route.params);
  const picker = useLayer();
  const shift = useKeyboardShift(CARD_TOP - OVER_KEYBOARD);

  // The keyboard goes first, so that it doesn't stay up under the modal.
  const pickDirections = () => {
    Keyboard.dismiss();
    picker.open();
  };
  const search = usePressGuard(() => {
    // `check` itself tells the student what is lacking, so without a query there is nothing left
    // to do.
    const query = form.check();
    if (query) sendQuery(query);
  });
  // Gives undefined for an incomplete form. Reading isn't silent: `check` may show a toast, and on
  // success it writes the resolved college into the field.
  const readProfile = () => {
    const query = form.check();
    return query && profileOf(query);
  };

  // The button, the spacer and the modal stand outside `LoadingView`, so they don't depend on the
  // form's status. A failed load is tried again with `form.init`, which leaves what was entered in
  // place.
  return (
    <ListPage
      title="英澳留学选校查询"
      backdrop="assets/list_index_bg_2.png"
      pageInfo={{ page: PageNames.List }}
      shareOption={{
        ...SHARE,
        shareTitle: '英澳留学选校查询-Orvane留学',
        shareWXMinPath: '/subpages/pickschoollist/index?from=app',
        shareLink: `${ShareUrlPrefix()}/univsearch`,
      }}
      addLog={() => void api.userShareData({ share_url: 'pathar://list', college_id: '' })}
    >
      <LoadingView loadingStatus={form.status} onRefresh={form.init}>
        <FormScrollView showsVerticalScrollIndicator={false}>
          <Animated.View style={[styles.content, shift]}>
            <QueryCard form={form} onDirections={pickDirections} />
            <ProfileSaveNote read={readProfile} />
            <Touchable onPress={() => newRouteTo('listexplain')} style={styles.tips}>
              <SizedPicture source="assets/list_index_desc.png" width={14} />
              <Text style={styles.tipsText}>了解英澳院校申请要求</Text>
            </Touchable>
          </Animated.View>
        </FormScrollView>
      </LoadingView>
      <View style={styles.foot}>
        <WideButton label="立即查询" onPress={search} />
      </View>
      <BottomSafeSpacer backgroundColor="transparent" />
      <ListClassModal
        layer={picker}
        list={form.values.target}
        onSave={(target) => form.enter({ target })}
      />
    </ListPage>
  );
}

/**
 * The padding at the top belongs to the scrolled content, so the card moves up over the picture as
 * the student scrolls.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingTop: CARD_TOP, paddingHorizontal: PD_20 },
  tips: { alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 4, padding: 6 },
  tipsText: { fontSize: 13, color: colors.brand },
  foot: { paddingHorizontal: PD_20, paddingVertical: 12 },
});
