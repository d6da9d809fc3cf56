/*
 * Shows the form in which a student enters school, major, GPA and optional experiences, with a
 * submit button and today's counts below it. The values live in the BackgroundForm, which the
 * inputs write to and the rows read from, while this component holds what is open: the school
 * list, the major list or the experience modal. It keeps that state here because an open list
 * changes how the rows beneath it must be drawn. Sending is left to onSubmit, and isSending
 * disables the button meanwhile.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SchoolField } from '#/account/school/SchoolField';
import { useSchoolField } from '#/account/school/useSchoolField';
import { BaseStyle, IS_ANDROID, PD_14 } from '#/core/device/layout';
import { useLayer } from '#/ui/layers/useLayer';
import { FormScrollView } from '#/ui/page/FormScrollView';
import { useKeyboardShift } from '#/ui/page/useKeyboardShift';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';
import { Button } from '../Button';
import type { ExperienceType } from '../records';
import type { BackgroundForm } from './BackgroundForm';
import type { DialogList } from './DialogList';
import { EXPERIENCE_TITLES, ExperienceModal } from './ExperienceModal';
import { Arrow, BOX_HEIGHT, FormRow, fieldStyles, StillValue } from './FormRow';
import { HeaderArt } from './HeaderArt';
import { MajorField } from './MajorField';

const GPA_PLACEHOLDER = '请输入GPA分数（百分制成绩）';
/**
 * The key order of EXPERIENCE_TITLES decides the order of the rows: internship, competition,
 * scientific. The cast is needed because Object.keys returns plain strings.
 */
const TYPES = Object.keys(EXPERIENCE_TITLES) as ExperienceType[];

/**
 * The icon is a part of the file name, so "people" loads assets/list_index_people.png. The number
 * is a nested Text so that it can have its own colour and still flow in one line with the words
 * around it.
 */
const Count = ({
  icon,
  before,
  count,
  after,
}: {
  icon: string;
  before: string;
  count: number;
  after: string;
}) => (
  <>
    <SizedPicture source={`assets/list_index_${icon}.png`} width={13} />
    <Text style={[BaseStyle.f12, styles.count]}>
      {before}
      <Text style={BaseStyle.baseColor}>{count}</Text>
      {after}
    </Text>
  </>
);

type Props = {
  form: BackgroundForm;
  dialogs: DialogList;
  isSending: boolean;
  onSubmit: () => unknown;
};

export const FormFace = observer(function FormFace({ form, dialogs, isSending, onSubmit }: Props) {
  // The hook is called here and not inside SchoolField, since the major and GPA rows need to know
  // whether the school list is open.
  const school = useSchoolField(form.schoolName);
  // Shared with MajorField, which opens and closes the list, and with its row, which makes room
  // for the box.
  const [showsMajors, setShowsMajors] = useState(false);
  const picker = useLayer<ExperienceType>();
  const shift = useKeyboardShift(140);
  const handleExperience = (type: ExperienceType) => {
    // Takes the focus from any input first, so that the keyboard does not stay up with the modal.
    // If that input is the major's, its blur handler closes the list of majors too.
    Keyboard.dismiss();
    picker.open(type);
  };

  // On Android an input takes the touches of a list that lies over it.
  const isUnderSchools = IS_ANDROID && school.isOpen;
  // A list hangs down over the rows below its own. The school list can therefore cover major and
  // GPA, the major list only GPA. That is why MajorField hears of the first alone: its own input
  // has to stay live while its list is open, or typing could not narrow the list.
  const isUnderMajors = IS_ANDROID && showsMajors;
  // The zIndex falls from 3 for the school to 2 for the major, so the school list lies over the
  // row beneath it. A covered GPA input is swapped for a StillValue with the same value and
  // placeholder, so the row looks filled in as before. The names of chosen experiences are joined
  // with commas, and an empty choice gives an empty string, for which StillValue shows the
  // placeholder.
  return (
    <FormScrollView nestedScrollEnabled showsVerticalScrollIndicator={false}>
      <Animated.View style={[styles.content, shift]}>
        <HeaderArt title="Hi，我是小澜" line="你的AI留学选校助手" />
        <Text style={styles.banner}>跟小澜说说你的背景，即刻开启精准选校吧～</Text>
        <View style={styles.card}>
          <FormRow label="本科学校" isRequired error={form.univError} zIndex={3}>
            <SchoolField
              field={school}
              boxHeight={BOX_HEIGHT}
              inputStyle={[fieldStyles.field, fieldStyles.text]}
              onType={(name) => form.type('schoolName', name)}
              onPick={form.pickSchool}
            >
              <Arrow />
            </SchoolField>
          </FormRow>
          <FormRow
            label="本科专业"
            isRequired
            error={form.majorError}
            zIndex={2}
            hasBox={showsMajors}
          >
            <MajorField
              form={form}
              isStill={isUnderSchools}
              isOpen={showsMajors}
              setOpen={setShowsMajors}
            />
          </FormRow>
          <FormRow label="GPA分数" isRequired>
            {isUnderSchools || isUnderMajors ? (
              <StillValue value={form.gpa} placeholder={GPA_PLACEHOLDER} />
            ) : (
              <TextInput
                value={form.gpa}
                onChangeText={(text) => form.type('gpa', text)}
                inputMode="decimal"
                returnKeyType="done"
                aria-label="GPA分数"
                placeholder={GPA_PLACEHOLDER}
                style={[fieldStyles.field, fieldStyles.text, styles.noArrow]}
              />
            )}
          </FormRow>
          {TYPES.map((type) => (
            <FormRow key={type} label={EXPERIENCE_TITLES[type]}>
              <Touchable onPress={() => handleExperience(type)}>
                <StillValue
                  value={(form.experiences[type] ?? []).map(({ name }) => name).join(',')}
                  placeholder={`请选择${EXPERIENCE_TITLES[type]}（选填）`}
                />
                <Arrow />
              </Touchable>
            </FormRow>
          ))}
        </View>
        <Button label="提交" disabled={isSending} onPress={onSubmit} style={styles.submit} />
        <View style={styles.footer}>
          <Count icon="people" before="今日选校用户" count={dialogs.today_uv} after="人" />
          <View style={styles.divider} />
          <Count icon="data" before="已生成" count={dialogs.today_scheme} after="个选校方案" />
        </View>
      </Animated.View>
      <ExperienceModal layer={picker} form={form} />
    </FormScrollView>
  );
});

/**
 * The banner reaches radii.l under the card, so its colour shows behind the card's rounded upper
 * corners. Its bottom padding grows by the same amount to keep the text 10 above the card: with a
 * radius of 12 the padding is 22, of which 12 are covered. Change both together.
 */
const styles = StyleSheet.create({
  noArrow: { paddingRight: 0 },
  content: { padding: PD_14, paddingTop: 0 },
  banner: {
    marginBottom: -radii.l,
    paddingTop: 10,
    paddingBottom: 10 + radii.l,
    overflow: 'hidden',
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '500',
    color: colors.white,
    textAlign: 'center',
    backgroundColor: colors.brand,
  },
  card: {
    zIndex: 1,
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 18,
    borderRadius: radii.l,
    backgroundColor: colors.white,
  },
  submit: { marginVertical: 20, borderRadius: radii.m },
  footer: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 4 },
  count: { color: colors.faint },
  divider: { width: 1, height: 10, marginHorizontal: 6, backgroundColor: '#CBCED7' },
});
