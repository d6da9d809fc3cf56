/*
 * Lays out the lead form as a bottom sheet: a header, fields that scroll, and a foot with the
 * submit button that stays in place. Values come from the observed `form` and edits go back
 * through its methods, so the component keeps no answers itself. Its one piece of local state is
 * the animated offset, which follows `form.focus`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { HEIGHT, HEIGHT_STATUSBAR, PD_14 } from '#/core/device/layout';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { CollegeList } from './CollegeList';
import { LeadField } from './LeadField';
import type { LeadForm } from './LeadForm';
import { LeadHeader } from './LeadHeader';
import { LeadInput } from './LeadInput';
import { leadPicture } from './leadPicture';
import { OptionChips } from './OptionChips';
import { SchoolInput } from './SchoolInput';

/** While a school is looked for, the form stands higher: the keyboard would hide the suggestions. */
const LIFT = 130;

type Props = { form: LeadForm; onClose: () => void };

/**
 * The form's methods are handed on as bare references, such as `form.setName`, so they must work
 * without their object in front of them.
 */
export const LeadSheet = observer(function LeadSheet({ form, onClose }: Props) {
  // The `isChosen` callbacks below run while `OptionChips` renders, and that is no observer. A
  // changed choice therefore reaches the chips only through a new render of this component.
  const { lead, years, regions, avatars } = form;
  const isLifted = form.focus === 'school';
  const lift = useLift(isLifted);

  // With `handled`, a tap on a chip works at once while the keyboard is up, and a tap that nothing
  // handles puts the keyboard away. The phone field shows `form.shownPhone`, which may differ from
  // `lead.phone`; `objectionTo` can check the length of both.
  return (
    <View style={[styles.place, isLifted && styles.room]}>
      <Animated.View style={[styles.sheet, lift]}>
        <LeadHeader onClose={onClose} />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.fields}
        >
          <LeadField label="姓名">
            <LeadInput value={lead.name} onChangeText={form.setName} placeholder="请输入姓名" />
          </LeadField>
          <LeadField label="手机号" isRequired>
            <LeadInput
              value={form.shownPhone}
              onChangeText={form.setPhone}
              onFocus={form.focusPhone}
              onBlur={form.blurPhone}
              keyboardType="phone-pad"
              placeholder="请输入手机号"
            />
          </LeadField>
          <LeadField label="本科院校名称" isRequired>
            <SchoolInput form={form} />
          </LeadField>
          <View>
            <LeadField label="本科入学年份" isRequired>
              <OptionChips
                options={years.map((year) => ({ name: year, value: year }))}
                isChosen={(year) => year === lead.forward_year}
                onPress={form.setYear}
              />
            </LeadField>
            <LeadField label="留学意向地区" isRequired tag="多选">
              <OptionChips
                isMultiple
                options={regions}
                isChosen={(region) => lead.forward_country_arr.includes(region)}
                onPress={form.toggleRegion}
              />
            </LeadField>
            <CollegeList form={form} />
          </View>
        </ScrollView>
        <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.foot}>
          <Touchable onPress={form.submit} style={styles.button}>
            <Text style={styles.buttonText}>立即预约</Text>
          </Touchable>
          <View style={styles.crowd}>
            {avatars.map((avatar, place) => (
              <CacheImage
                key={avatar}
                source={leadPicture(`avatar/${avatar}`)}
                style={{ ...styles.avatar, zIndex: -place }}
              />
            ))}
            <Text style={styles.crowdText}>已有10万+人完成了预约咨询</Text>
          </View>
        </Pressable>
        <BottomSafeSpacer />
        <View style={styles.below} />
      </Animated.View>
    </View>
  );
});

/**
 * Gives the animated style that moves the sheet up by `LIFT` and back. A change of direction in
 * mid-flight starts from the offset reached so far, so the sheet doesn't jump.
 */
function useLift(isLifted: boolean) {
  const offset = useSharedValue(0);
  useEffect(() => {
    offset.set(withTiming(isLifted ? -LIFT : 0, { duration: 250 }));
  }, [isLifted, offset]);
  // A transform moves the drawing but not the layout. That is why the sheet needs both `room`
  // above it and the `below` strip under it.
  return useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
}

/**
 * `room` adds `LIFT` on top of the status bar, so a sheet raised by 130 still ends below the bar.
 * `flexShrink` on both boxes lets a long form shrink to the space left and scroll inside. Avatars
 * are 20 wide with a margin of -6, so each starts 14 after the one before, and the falling
 * `zIndex` keeps the earlier one on top. After the last avatar the text's margin of 12 leaves a
 * gap of 6.
 */
const styles = StyleSheet.create({
  place: { flexShrink: 1, pointerEvents: 'box-none' },
  /** On Android what stands out of its parent takes no touches. */
  room: { paddingTop: HEIGHT_STATUSBAR + LIFT },
  sheet: {
    flexShrink: 1,
    maxHeight: 0.9 * HEIGHT,
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
    backgroundColor: colors.white,
  },
  fields: { paddingHorizontal: PD_14 },
  foot: { paddingTop: 8, paddingBottom: 10, paddingHorizontal: PD_14 },
  button: {
    height: 44,
    borderRadius: 22,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brand,
  },
  buttonText: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.white },
  crowd: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', marginTop: 10 },
  avatar: {
    width: 20,
    height: 20,
    marginRight: -6,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 10,
  },
  crowdText: { marginLeft: 12, fontSize: 12, lineHeight: 17, color: colors.faint },
  /** What a lifted sheet uncovers. */
  below: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: LIFT,
    backgroundColor: colors.white,
  },
});
