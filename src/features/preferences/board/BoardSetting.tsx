/*
 * Lets a student edit the undergraduate background and the study goals on one form and save them.
 * The form starts from the store's dashboard, and the fetched record is then merged in through a
 * reducer that keeps what was edited meanwhile. Inputs, drop-down lists and sheets send their
 * changes to that same reducer, so the board it returns is what is shown, checked and sent. Saving
 * needs a loaded record and a form without problems; only an accepted save announces the change
 * and leaves.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { toJS } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ComponentRef, useEffect, useReducer, useRef, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { boardOf } from '#/account/user/board';
import { api } from '#/api/catalogue';
import { IS_IOS } from '#/core/device/platform';
import { useUserStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { WideButton } from '#/ui/buttons/WideButton';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { LoadingView } from '#/ui/loading/LoadingView';
import { useIndicator } from '#/ui/loading/useIndicator';
import { FormScrollView } from '#/ui/page/FormScrollView';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { AreaSheet } from '../AreaSheet';
import { COLLEGE_TYPES, collegeTypeOf } from '../collegeTypes';
import { DirectionSheet } from '../DirectionSheet';
import { announceChange, sayNotLoaded } from '../notices';
import { useOwnRecord } from '../useOwnRecord';
import { Divider, FIELD_HEIGHT, Field, Input, Selector } from './BoardParts';
import { boardFields, boardProblem, changeBoard } from './boardForm';
import { OpenList } from './OpenList';
import { useSuggestions } from './useSuggestions';

/**
 * Waited out after the answer has come, so it is added to the request's own time, whether the save
 * was accepted or refused.
 */
const INDICATOR_STAYS = 1000;
/**
 * An absolute scroll position, not a step: a keyboard that shows twice leaves the page at 200, not
 * at 400.
 */
const KEYBOARD_OFFSET = 200;

const [INTRO_HEIGHT, BOX_HEAD_HEIGHT] = [96, 40];
/**
 * 96 + 40 + 86 = 222, measured from the top of the scrolled content. The sum holds only while the
 * intro, the box's head and the field keep these fixed heights and nothing is put between them.
 */
const UNDER_SCHOOL = INTRO_HEIGHT + BOX_HEAD_HEIGHT + FIELD_HEIGHT;

/** The background and the targets by which the case square picks its cases. */
export function BoardSetting() {
  return (
    // On Android the scroller makes room for the keyboard by itself.
    <KeyboardAvoidingView enabled={IS_IOS} behavior="padding" style={styles.page}>
      <LinearGradient colors={['#C4D9FF', colors.page]} style={styles.sky} />
      <HeaderV2 hiddenRight style={styles.header} />
      <Form />
    </KeyboardAvoidingView>
  );
}

/**
 * It is a sibling of the header, so the header stays in place when the form gives way to the error
 * view.
 */
const Form = observer(function Form() {
  const userStore = useUserStore();
  // toJS makes a plain copy, so edits stay in the reducer and don't reach the store's observable
  // dashboard. The initializer runs on the first render only; later changes of the store don't
  // reset the form.
  const [{ board }, change] = useReducer(changeBoard, undefined, () => ({
    board: toJS(userStore.mydashboard),
    own: {},
  }));
  // The area sheet's ticks as a comma string, kept apart from the board: ticking changes only
  // this, and the board follows when the sheet is confirmed.
  const [ticks, setTicks] = useState('');
  const stored = useOwnRecord(async (isWanted) => {
    const { code, data } = await userStore.getMydashboard();
    // Leaves before either state is touched, so a refused or outdated answer changes neither the
    // form nor the ticks.
    if (code !== 0 || !isWanted()) return null;
    const record = boardOf(data?.data ?? {});
    // Goes through the reducer rather than replacing the form, since the student may have typed
    // while the request ran.
    change({ kind: 'record', board: record });
    setTicks(record.intention_area.join(','));
    // Even an empty list counts as loaded, because an empty array is truthy; with null here, a
    // record without area options could never be saved.
    return data?.area_option ?? [];
  });
  const options = stored.value ?? [];

  const lists = useSuggestions(board, change);
  // One value for both sheets, so they can't be visible together; undefined hides both.
  const [sheet, setSheet] = useState<'areas' | 'directions'>();
  // Also runs when a tap on the bare page is released, as the view around the form claims such
  // touches.
  const closeLists = () => {
    Keyboard.dismiss();
    // Called without a name, it closes the open list and drops a pending search, whose answer
    // would otherwise open a list again.
    lists.show();
  };
  // Returns the press handler, so `openSheet('areas')` in the markup opens nothing yet. Lists and
  // keyboard go first, or they would stay up along with the sheet.
  const openSheet = (name: typeof sheet) => () => {
    closeLists();
    setSheet(name);
  };

  // Each early return skips `leave`, so the student stays on the form with the edits intact. The
  // load check comes first: before the record is in, the board may still hold only the store's
  // values.
  const { submit, isSending } = useSubmit(async (leave) => {
    if (!stored.value) return sayNotLoaded();
    // The second argument tells whether the last search that was kept found schools; the check
    // uses it for schools abroad only.
    const problem = boardProblem(board, lists.schools.length > 0);
    if (problem) return toast.text(problem);
    const { code, message } = await api.savePreference(boardFields(board));
    await clock.sleep(INDICATOR_STAYS);
    if (code !== 0) return toast.error(message);
    announceChange();
    leave();
  });
  useIndicator(isSending, '保存中...');

  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  useEffect(() => {
    const scrollToTop = () => scroller.current?.scrollTo({ y: KEYBOARD_OFFSET, animated: true });
    const subscription = Keyboard.addListener('keyboardDidShow', scrollToTop);
    // Without this, the listener would outlive the form and one more would be added on each visit.
    return () => subscription.remove();
  }, []);
  const { bottom } = useSafeAreaInsets();

  // Must stay below the hooks, since React needs the same hooks in the same order on every render.
  // The reducer lives in this component, so edits survive the error view and a reload.
  if (stored.status === 'error') {
    return <LoadingView loadingStatus="error" onRefresh={stored.reload} />;
  }
  // Serves as the index into the type names and decides whether the major's field is drawn: only
  // type 0 has one.
  const type = collegeTypeOf(board.is_abroad);
  return (
    <>
      <FormScrollView
        ref={scroller}
        automaticallyAdjustKeyboardInsets={false}
        contentContainerStyle={styles.form}
      >
        <View
          onStartShouldSetResponder={() => true}
          onResponderRelease={closeLists}
          style={styles.form}
        >
          <View style={styles.intro}>
            <Text style={styles.title}>看板设置</Text>
            <Text style={styles.subtitle}>添加本科背景和意向目标，获得案例精准推荐</Text>
          </View>
          <View style={styles.box}>
            <Text style={styles.boxHead}>本科背景</Text>
            <Field label="本科院校" isRequired>
              <Selector
                text={COLLEGE_TYPES[type]}
                onPress={() => lists.show(lists.open === 'type' ? undefined : 'type')}
              />
              <Divider />
              <Input {...lists.schoolBox} placeholder="请输入选择本科院校学院" />
            </Field>
            {type === 0 && (
              <Field label="本科专业" isRequired>
                <Input {...lists.majorBox} placeholder="请输入您的本科专业" />
              </Field>
            )}
          </View>
          <View style={styles.box}>
            <Text style={styles.boxHead}>意向目标</Text>
            <Field label="意向地区" isRequired>
              <Selector
                isWide
                label="意向地区"
                text={board.intention_area_title}
                onPress={openSheet('areas')}
              />
            </Field>
            <Field label="方向偏好">
              <Selector
                isWide
                label="方向偏好"
                text={board.id_clss_title}
                onPress={openSheet('directions')}
              />
            </Field>
          </View>

          <OpenList
            lists={lists}
            type={type}
            onType={(next) => change({ kind: 'type', type: next })}
            top={UNDER_SCHOOL}
          />
        </View>
      </FormScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + 10 }]}>
        <WideButton label="完成" onPress={submit} />
      </View>
      <AreaSheet
        isVisible={sheet === 'areas'}
        options={options}
        ticks={ticks}
        onTick={setTicks}
        onClose={() => setSheet(undefined)}
        onConfirm={() => stored.value && change({ kind: 'areas', ticks, options })}
      />
      <DirectionSheet
        isVisible={sheet === 'directions'}
        ids={board.id_clss}
        onClose={() => setSheet(undefined)}
        onChosen={(directions) => change({ kind: 'directions', directions })}
      />
    </>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  sky: { position: 'absolute', top: 0, left: 0, right: 0, height: 500 },
  header: { backgroundColor: 'transparent' },
  form: { flexGrow: 1 },
  intro: { height: INTRO_HEIGHT, paddingTop: 8, paddingHorizontal: 24 },
  title: { fontSize: 26, lineHeight: 38, fontWeight: '700', color: '#14295C' },
  subtitle: { marginTop: 4, fontSize: 13, lineHeight: 20, color: '#51607A' },
  box: {
    marginHorizontal: 10,
    marginBottom: 12,
    paddingHorizontal: 14,
    paddingBottom: 18,
    borderRadius: radii.l,
    backgroundColor: colors.white,
  },
  boxHead: {
    height: BOX_HEAD_HEIGHT,
    paddingTop: 16,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: '600',
    color: colors.title,
  },
  foot: { paddingTop: 10, paddingHorizontal: 14 },
});
