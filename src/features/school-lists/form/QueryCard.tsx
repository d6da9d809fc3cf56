/*
 * Draws the form's card: a button for the directions, the school field with its suggestions, the
 * score and two counts. It keeps no state of its own. What is typed or picked goes up through
 * `enter`, and the new values come back with the next render. The directions are chosen elsewhere,
 * so the card only reports the tap.
 */
import type { ReactNode } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { SchoolField } from '#/account/school/SchoolField';
import type { Id } from '#/api/catalogue/Id';
import { IS_ANDROID } from '#/core/device/layout';
import { ChevronDown } from '#/ui/icons';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';
import { joined } from '../listQuery';
import type { useListForm } from './useListForm';

/**
 * The form's type is taken from the hook's result, so a change to what `useListForm` returns shows
 * up here when types are checked.
 */
type Props = { form: ReturnType<typeof useListForm>; onDirections: () => void };

/** The three fields over the two counters. */
export function QueryCard({ form: { values, counts, field, enter }, onDirections }: Props) {
  // 金融 and 经济 become 金融，经济. With no directions this is an empty string, which brings up the
  // placeholder and its colour.
  const directions = joined(values.target, 'name', '，');
  // Android's fields take the taps on what lies over them, so a stand-in does until the suggestions are gone.
  const isScoreCovered = IS_ANDROID && field.isOpen;
  return (
    <View style={styles.card}>
      <Text style={styles.label}>目标方向</Text>
      <Touchable onPress={onDirections} style={[styles.field, styles.button]}>
        <Text numberOfLines={1} style={[styles.value, !directions && styles.placeholder]}>
          {directions || '请选择目标方向'}
        </Text>
        <ChevronDown size={16} color={colors.faint} />
      </Touchable>

      <Text style={styles.label}>本科学校</Text>
      <SchoolField
        field={field}
        boxHeight={150}
        inputStyle={styles.field}
        onType={(college_name) => enter({ college_name, college_id: '' })}
        onPick={({ id, college_name }) => enter({ college_name, college_id: id })}
      />

      <Text style={styles.label}>GPA分数</Text>
      {isScoreCovered ? (
        <Pressable aria-label="GPA分数" onPress={Keyboard.dismiss} style={styles.field} />
      ) : (
        <TextInput
          value={values.score}
          onChangeText={(score) => enter({ score })}
          aria-label="GPA分数"
          placeholder="请输入GPA分数（百分制成绩）"
          keyboardType="numeric"
          returnKeyType="done"
          style={[styles.field, styles.input]}
        />
      )}

      <View style={styles.counters}>
        <Counter icon="people" before="今日查询用户" count={counts?.search_count}>
          人
        </Counter>
        <View style={styles.divider} />
        <Counter icon="data" before="已收录" count={counts?.univ_monitored_count}>
          所院校数据
        </Counter>
      </View>
    </View>
  );
}

/**
 * `count` may be missing or null, as when the counters' answer held no data. The children are the
 * words after the number.
 */
type CounterProps = { icon: string; before: string; count?: Id | null; children: ReactNode };

/**
 * A missing count is shown as 0. `icon` is the middle of an asset's name: people gives
 * assets/list_index_people.png. The nested texts run on as one line.
 */
const Counter = ({ icon, before, count, children }: CounterProps) => (
  <View style={styles.counter}>
    <SizedPicture source={`assets/list_index_${icon}.png`} width={13} />
    <Text style={styles.counterText}>
      {before}
      <Text style={styles.count}>{count ?? 0}</Text>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    zIndex: 1,
    paddingHorizontal: 16,
    paddingTop: 2,
    borderRadius: radii.l,
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px #2C5AA01A',
  },
  label: {
    marginTop: 16,
    marginBottom: 8,
    fontSize: 15,
    lineHeight: 21,
    fontWeight: '600',
    color: colors.title,
  },
  field: { height: 44, paddingHorizontal: 12, borderRadius: radii.m, backgroundColor: colors.page },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  value: { flex: 1, fontSize: 14, color: colors.title },
  placeholder: { color: colors.faint },
  input: {
    paddingVertical: 0,
    fontSize: 14,
    color: colors.title,
  },
  counters: {
    height: 52,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignItems: 'center',
  },
  counter: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  counterText: { fontSize: 11, color: colors.faint },
  count: { fontWeight: '600', color: colors.brand },
  divider: { width: 1, height: 10, backgroundColor: colors.line },
});
