/*
 * Lets the student follow a programme by picking a school and then one of its programmes. Typed
 * text and picks go as actions into the `changeForm` reducer, which holds the form; picking a
 * school also requests its programmes, and the outcome comes back as another action. Confirming
 * reads the form, sends the follow for `PROGRAMME_TYPES` and, once it is accepted, hands the
 * programme to `onConfirm`.
 */
import { useReducer, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '#/api/catalogue';
import { latestOnly } from '#/core/time/latestOnly';
import { toast } from '#/core/toast/toast';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import type { LayerControl } from '#/ui/layers/useLayer';
import { useLookupState } from '#/ui/lists/useLookup';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { isAccepted } from '../isAccepted';
import { PROGRAMME_TYPES } from '../records';
import {
  type AddedMajor,
  changeForm,
  EMPTY_FORM,
  matchingProgrammes,
  type Programme,
  programmesStatus,
  readForm,
  type School,
} from './majorForm';
import { type FieldHandle, SuggestingField } from './SuggestingField';

type Props = { layer: LayerControl; onConfirm: (added: AddedMajor) => void };

export const AddMajorModal = (props: Props) => (
  <BaseModal
    isVisible={props.layer.isOpen}
    title="新增专业"
    lockName="add-major"
    liftForKeyboard
    onClose={props.layer.close}
  >
    <Form {...props} />
  </BaseModal>
);

/**
 * Null stands for a failed request, an empty list for a successful one that found nothing.
 */
async function getSuggestSchool(keyword: string) {
  const { code, data } = await api.getUnivByKeyword<School[]>(keyword);
  return code === 0 ? (data ?? []) : null;
}

/** It lives only while the sheet shows, so each opening finds it empty. */
function Form({ layer, onConfirm }: Props) {
  const [form, change] = useReducer(changeForm, EMPTY_FORM);
  const schools = useLookupState(form.univName, getSuggestSchool);
  // The initializer runs only once, so all requests of this form share one `latestOnly` wrapper. A
  // wrapper made on each render would know nothing of the requests before it.
  const [askProgrammes] = useState(() => latestOnly(api.getMajorById<Programme[]>));
  const programmeField = useRef<FieldHandle>(null);

  // The first action goes out without a list, before the request starts. The second brings the
  // list, empty if the answer had no data, or null after a refusal. Without an answer nothing more
  // is dispatched.
  const getMajorList = async (univId: number) => {
    change({ kind: 'programmes' });
    const answer = await askProgrammes(univId);
    if (!answer) return;
    change({ kind: 'programmes', programmes: answer.code === 0 ? (answer.data ?? []) : null });
  };
  // Focus moves on before the programmes have arrived. The id is taken from the picked school,
  // because `form` in this closure still holds the state from before the pick.
  const pickSchool = (school: School) => {
    change({ kind: 'pickSchool', school });
    programmeField.current?.focus();
    void getMajorList(school.id);
  };
  // The toast is only a hint: the text goes into the form even without a school.
  const typeProgramme = (text: string) => {
    if (form.univId === undefined) toast.text('请先选择学校名称');
    change({ kind: 'typeProgramme', text });
  };
  const pickProgramme = (programme: Programme) => {
    change({ kind: 'pickProgramme', programme });
    programmeField.current?.blur();
  };
  // An incomplete form ends with a toast before any request, and a refusal leaves the sheet open
  // with its entries. `onConfirm` runs even if the form has gone meanwhile, since the follow has
  // been made by then.
  const { submit } = useSubmit(async () => {
    const added = readForm(form);
    if ('problem' in added) return toast.text(added.problem);
    const request = api.addCalendarFollow({ type: PROGRAMME_TYPES, major_id: added.major_id });
    if (!(await isAccepted(request, '添加关注成功'))) return;
    onConfirm(added);
    // Without its fields this form is gone, and the sheet may show another one by now.
    if (programmeField.current) layer.close();
  });

  return (
    <View style={styles.form}>
      <SuggestingField
        place={0}
        label="学校名称"
        text={form.univName}
        rows={schools.found}
        status={form.univName ? schools.status : undefined}
        onRetry={schools.retry}
        nameOf={(school) => school.univ_name}
        emptyText="暂未收录此学校"
        onType={(text) => change({ kind: 'typeSchool', text })}
        onPick={pickSchool}
      />
      <SuggestingField
        ref={programmeField}
        place={1}
        label="专业方向"
        text={form.majorName}
        rows={matchingProgrammes(form)}
        status={programmesStatus(form)}
        onRetry={() => form.univId !== undefined && void getMajorList(form.univId)}
        nameOf={(programme) => programme.major_cname}
        emptyText="暂未收录此专业"
        opensOnFocus
        onType={typeProgramme}
        onPick={pickProgramme}
      />
      <Touchable onPress={() => submit()} style={styles.button}>
        <Text style={styles.buttonText}>确定</Text>
      </Touchable>
    </View>
  );
}

/**
 * The button's automatic top margin takes up the free height and so holds it at the bottom of the
 * form.
 */
const styles = StyleSheet.create({
  form: { flexShrink: 1, height: 386, paddingBottom: 20 },
  button: {
    marginTop: 'auto',
    marginHorizontal: 16,
    borderRadius: radii.s,
    backgroundColor: colors.brand,
  },
  buttonText: {
    fontSize: 16,
    lineHeight: 44,
    fontWeight: '500',
    color: colors.white,
    textAlign: 'center',
  },
});
