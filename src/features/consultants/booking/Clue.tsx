/*
 * Shows the booking form for one consultant and sends it. The server's answer prefills the form,
 * and what the student enters is kept apart from it; `formOf` makes the shown form from both on
 * each render. The two sheets write their choices back through `enter`, just as the phone field
 * does. Submitting checks the form first, then sends it, and moves to the success page if the same
 * student is still there.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { api } from '#/api/catalogue';
import { PD_20 } from '#/core/device/layout';
import { watchSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { navigateReplace } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { FootButton } from '#/ui/buttons/FootButton';
import { ActionSheet } from '#/ui/dialogs/ActionSheet';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { useLayer } from '#/ui/layers/useLayer';
import { FormScrollView } from '#/ui/page/FormScrollView';
import { Page } from '#/ui/page/Page';
import { useAnswer } from '#/ui/page/useAnswer';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { Portrait } from '#/ui/pictures/Portrait';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors } from '#/ui/theme';
import { NIGHT } from '../night';
import { AreaMultiSelectSheet } from './AreaMultiSelectSheet';
import {
  type BaseClueInfo,
  type BookingForm,
  chosenAreas,
  formOf,
  offeredAreas,
  problemOf,
} from './bookingForm';
import { FormChoice, FormRow, PLACEHOLDER_COLOR } from './FormRow';

/**
 * Adds this page's parameters to the shared route types, which is what types `params` below.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    clue: { id?: string };
  }
}

/** The server asks whether the student wants to be contacted; whoever books does. */
const WILLING = 1;

/** Books a talk with one consultant. Only links lead here. */
export const Clue = observer(function Clue({ route: { params } }: ScreenProps<'clue'>) {
  // A link may lack the id, which then is an empty string.
  const { id = '' } = params;
  // Another consultant or another student gives a new key, so the form is mounted afresh and
  // nothing typed by one student is left for the next.
  return <Booking key={`${id} ${stores.userStore.info?.id_guest}`} id={id} />;
});

function Booking({ id }: { id: string }) {
  const prefill = useAnswer(id, () => api.getBaseClueInfo<BaseClueInfo>(id), {
    spinsAgain: true,
    onFail: toast.info,
  });
  const known = prefill.data;
  // Holds just the fields the student has touched. An answer that arrives late or is loaded again
  // therefore overwrites nothing in here.
  const [entered, setEntered] = useState<Partial<BookingForm>>({});
  // Merges into the latest state, so that two changes in quick succession both survive.
  const enter = (fields: Partial<BookingForm>) =>
    setEntered((before) => ({ ...before, ...fields }));
  const form = formOf(known, entered);
  const areas = offeredAreas(known?.area_list);
  // The form keeps the areas as ids, which are what gets sent; the names are for display.
  const areaNames = chosenAreas(areas, form.areas).map(({ name }) => name);

  const studySheet = useLayer();
  const areaSheet = useLayer();
  // Returns a handler for the given sheet. The keyboard goes first, as it may still be up from the
  // phone field and would take the sheet's room.
  const opener = (sheet: typeof areaSheet) => () => {
    Keyboard.dismiss();
    sheet.open();
  };

  const whenOnTop = useWhenOnTop();
  // Each early return leaves the form and its entries as they are, so the student can correct them
  // and send again.
  const { submit, isSending } = useSubmit(async () => {
    const problem = problemOf(form);
    if (problem) return toast.info(problem);
    // Has to start before the request: it is asked afterwards whether the session is still the one
    // that sent the form.
    const isSameStudent = watchSession();
    const answer = await api.submitClues(id, form.phone, form.study, form.areas, WILLING);
    if (answer.code !== 0) return toast.error(answer.message);
    // The answer may come when the student has gone to another page or signed out, so the move
    // waits for `whenOnTop` and then checks the session.
    whenOnTop(() => isSameStudent() && navigateReplace('cluesuccess'));
  });

  return (
    <Page
      header={<HeaderV2 barStyle="light-content" style={styles.night} />}
      // The student may type while the server is asked.
      status={prefill.status === 'error' ? 'error' : 'success'}
      onRefresh={prefill.reload}
    >
      <FormScrollView>
        <View style={[styles.night, styles.top]}>
          <View style={styles.adviser}>
            <Portrait uri={known?.avatar} size={55} />
            <View style={styles.texts}>
              <Text style={styles.title}>{`您正在预约联系${known?.name ?? ''}老师`}</Text>
              <Text style={styles.hint}>简单填写基本信息，完成导师预约</Text>
            </View>
          </View>
          <Text style={styles.note}>以下信息仅供导师提供定制服务，我们承诺保护您的隐私安全</Text>
        </View>
        <FormRow label="手机号码">
          <TextInput
            value={form.phone}
            onChangeText={(phone) => enter({ phone })}
            aria-label="手机号码"
            placeholder="请输入您的手机号码"
            placeholderTextColor={PLACEHOLDER_COLOR}
            keyboardType="numeric"
            style={styles.input}
          />
        </FormRow>
        <FormRow label="目前学历">
          <FormChoice
            value={form.study || undefined}
            placeholder="请选择您的学历"
            onPress={opener(studySheet)}
          />
        </FormRow>
        <FormRow label="留学意向地区">
          <FormChoice
            value={form.areas ? areaNames.join(',') : undefined}
            placeholder="请选择留学意向地区"
            onPress={opener(areaSheet)}
          />
        </FormRow>
      </FormScrollView>
      <FootButton buttonHeight={47} label="提交" isBusy={isSending} onPress={() => void submit()} />
      <ActionSheet
        layer={studySheet}
        action={(known?.study_list ?? []).map((name) => ({ id: name, name }))}
        onSelect={({ name }) => enter({ study: name })}
      />
      <AreaMultiSelectSheet
        layer={areaSheet}
        title="留学意向地区"
        list={areas}
        checkedString={form.areas}
        onSave={(ids) => enter({ areas: ids })}
      />
    </Page>
  );
}

/**
 * `minWidth: 0` lets the input shrink beside its label; browsers would otherwise hold it at its
 * own default width. The header and the block below it share the night ground and so look like one
 * piece.
 */
const styles = StyleSheet.create({
  night: { backgroundColor: NIGHT },
  top: { gap: 18, marginBottom: 6, padding: PD_20, paddingTop: 10 },
  adviser: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 18, lineHeight: 25, fontWeight: '600', color: colors.white },
  hint: { fontSize: 13, lineHeight: 19, color: '#FFFFFFCC' },
  note: { fontSize: 11, lineHeight: 16, color: '#FFFFFF8C' },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: 15,
    color: colors.title,
  },
});
