/*
 * A form that adds a shipping address or edits one. `EditAddress` decides which from the route and
 * hands it to `Editor`, which keeps the fields in one `form` state, takes the region from a picker
 * with a store of its own, and saves through `savedFields`. After a successful save the caller's
 * `callBack` gets the address first, and then the screen may close.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { SwitchItem } from '#/account/settings/SwitchItem';
import type { ShippingAddress } from '#/account/types';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { useAcodeStore } from '#/core/state/useStores';
import { toast } from '#/core/toast/toast';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { SafeBtn } from '#/ui/buttons/SafeBtn';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { CustomHeader } from '#/ui/header/CustomHeader';
import { ChevronRight } from '#/ui/icons';
import { useLayer } from '#/ui/layers/useLayer';
import { FormScrollView } from '#/ui/page/FormScrollView';
import { Page } from '#/ui/page/Page';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors } from '#/ui/theme';
import {
  type AddressCallBack,
  type AddressForm,
  formOf,
  isMasked,
  savedFields,
} from './addressRules';
import { RegionPickerModal } from './RegionPickerModal';
import { RegionPickStore } from './RegionPickStore';
import { useStudentTurn } from './useStudentTurn';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** Type 1 edits the address; all else adds one. */
    editaddress: { type?: 0 | 1; address?: ShippingAddress; callBack?: AddressCallBack };
  }
}

const HINT = '#A3A9B5';

export const EditAddress = observer(function EditAddress({ route }: ScreenProps<'editaddress'>) {
  const { type, address, callBack } = route.params;
  // The record belongs to the student who opened the screen: the next one finds an empty form.
  const turn = useStudentTurn();
  // Editing needs type 1 and an address with an id; without either, the form adds a new one.
  const edited = turn === 0 && type === 1 && address?.id ? address : undefined;
  // The key remounts `Editor` for the next student, which throws away typed fields, the picker and
  // its regions together.
  return <Editor key={turn} edited={edited} callBack={callBack} />;
});

type EditorProps = { edited?: ShippingAddress; callBack?: AddressCallBack };

const Editor = observer(function Editor({ edited, callBack }: EditorProps) {
  const { code: diallingCode } = useAcodeStore();
  const whenOnTop = useWhenOnTop();

  // `formOf` counts just at mounting; a later change of `edited` reaches the form through the new
  // key.
  const [form, setForm] = useState(formOf(edited));
  // Merges into the latest state, so two changes in one turn don't undo each other.
  const change = (fields: Partial<AddressForm>) => setForm((before) => ({ ...before, ...fields }));

  const picker = useLayer();
  // The initialiser makes one store per mounted form, and its areas start loading at once rather
  // than when the picker opens.
  const [regions] = useState(() => new RegionPickStore());
  useEffect(() => void regions.quaryAreas(), [regions]);
  // The keyboard goes first, so that it doesn't cover the picker.
  const chooseCity = () => {
    Keyboard.dismiss();
    regions.updateRegionParam({
      onConfirm(names, city_id) {
        // The text and the id are set in one step, so the city shown and the city sent belong
        // together. The names are joined without a gap: ['A', 'B'] becomes 'AB'.
        change({ city: names.join(''), city_id });
        picker.close();
      },
    });
    picker.open();
  };

  const { submit: saveAddress } = useSubmit(async (leave) => {
    const fields = savedFields(form);
    // An incomplete form ends here, with a hint and no request.
    if (!fields) return toast.info('请输入信息');
    type Saved = { address_id?: Id | null };
    const { code, message, data } = await (edited
      ? api.addressedit<Saved>({ id: edited.id, ...fields })
      : api.addressadd<Saved>(fields));
    // A refusal keeps the screen open with everything typed, ready for another try.
    if (code !== 0) return toast.error(message);
    toast.info(edited ? '编辑成功' : '新增成功');
    // The id comes from the answer if it has one, else from the edited address, else it is ''.
    // With edited id 7 and an `address_id` of null, the caller gets 7.
    if (typeof callBack === 'function')
      callBack({ ...fields, id: data?.address_id ?? edited?.id ?? '' });
    // Closing goes through `whenOnTop`, since the student may have opened another screen, such as
    // the one for dialling codes, while the save was under way.
    whenOnTop(leave);
  });

  // A masked phone number can't be corrected digit by digit, so focusing the field empties it.
  // `onChangeText` tests again: if the form still holds the mask, the first change is dropped and
  // the field becomes '', so a mix of mask and digits never gets into the form. The switch speaks
  // in 0 and 1 while the form holds a boolean, hence the conversion both ways.
  return (
    <Page header={<CustomHeader title={edited ? '编辑收货地址' : '新增收货地址'} />}>
      <FormScrollView>
        <Row label="收货人">
          <Input
            placeholder="填写收货人姓名"
            value={form.receiver_name}
            onChangeText={(receiver_name) => change({ receiver_name })}
          />
        </Row>
        <Row label="手机号码">
          <Input
            placeholder="填写收货人手机号"
            inputMode="tel"
            value={form.phone}
            onFocus={() => isMasked(form.phone) && change({ phone: '' })}
            onChangeText={(phone) => change({ phone: isMasked(form.phone) ? '' : phone })}
          />
          <Touchable onPress={() => newRouteTo('acode')} style={[BaseStyle.row, styles.choice]}>
            <Text style={styles.text}>+{diallingCode}</Text>
            <ChevronRight size={18} color={HINT} />
          </Touchable>
        </Row>
        <Row label="所在区域">
          <Touchable onPress={chooseCity} style={[BaseStyle.row, styles.choice, styles.wide]}>
            <Text
              numberOfLines={2}
              style={[styles.text, styles.wide, !form.city && { color: HINT }]}
            >
              {form.city || '省、市、区、街道'}
            </Text>
            <ChevronRight size={18} color={HINT} />
          </Touchable>
        </Row>
        <Row label="详细地址">
          <Input
            placeholder="请输入详细地址"
            value={form.address}
            onChangeText={(address) => change({ address })}
          />
        </Row>
        <Row label="设为默认地址">
          <SwitchItem
            label="设为默认地址"
            status={Number(form.is_default)}
            toggleSwitch={(wanted) => change({ is_default: wanted === 1 })}
          />
        </Row>
      </FormScrollView>
      <SafeBtn onPress={() => void saveAddress()}>{edited ? '保存' : '新增'}</SafeBtn>
      <RegionPickerModal layer={picker} store={regions} />
    </Page>
  );
});

/**
 * The label's minimum width lines up the fields of all rows, as long as no label is wider than 84.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={[BaseStyle.row, BaseStyle.bottomLine, styles.row]}>
    <Text style={[styles.text, styles.label]}>{label}</Text>
    {children}
  </View>
);

/**
 * The props are spread after the defaults, so a caller can replace the clear button, the hint's
 * colour or the spoken label. `style` comes last and can't be replaced.
 */
const Input = (props: ComponentProps<typeof TextInput>) => (
  <TextInput
    clearButtonMode="while-editing"
    placeholderTextColor={HINT}
    aria-label={props.placeholder}
    {...props}
    style={[styles.text, styles.wide, styles.input]}
  />
);

/**
 * `minWidth: 0` lets a long text shrink inside its row instead of pushing the arrow or the
 * dialling code out.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', height: 56, marginHorizontal: PD_20 },
  text: { fontSize: 15, color: colors.title },
  label: { minWidth: 84, color: colors.text },
  wide: { flex: 1, minWidth: 0 },
  input: { height: '100%', padding: 0 },
  choice: { alignSelf: 'stretch' },
});
