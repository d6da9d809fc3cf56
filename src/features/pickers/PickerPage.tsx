/*
 * Lays out a picker screen: header, search box, then whatever the caller puts below. It holds no
 * text of its own; the caller passes the text in and hears each change.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { CircleX, Search } from '#/ui/icons';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { Touchable } from '#/ui/Touchable';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';

/**
 * The text and its handler belong together: if the caller doesn't store what it hears, the box
 * keeps showing the old text.
 */
type Props = {
  title: string;
  placeholder: string;
  text: string;
  /**
   * Also called with an empty string by the clear button, so callers handle clearing and typing in
   * one place.
   */
  onType: (text: string) => void;
  children: ReactNode;
};

/**
 * Shared by both screens that pick a major, which spread it into the page's props.
 */
export const MAJOR_PAGE = { title: '选择专业', placeholder: '请输入想要搜索的专业' };

/** A search box over what it finds. */
export function PickerPage({ title, placeholder, text, onType, children }: Props) {
  // The clear button is there only while the box holds something, spaces included.
  return (
    <Page header={<HeaderV2 title={title} hiddenRight />}>
      <View style={styles.box}>
        <Search size={16} color={colors.faint} />
        <TextInput
          value={text}
          onChangeText={onType}
          placeholder={placeholder}
          returnKeyType="search"
          style={styles.input}
        />
        {text !== '' && (
          <Touchable aria-label="清除" onPress={() => onType('')} style={styles.clear}>
            <CircleX size={16} color={colors.faint} />
          </Touchable>
        )}
      </View>
      <View style={styles.body}>{children}</View>
      <BottomSafeSpacer backgroundColor="transparent" />
    </Page>
  );
}

/**
 * The input may shrink to nothing, so a long text can't push the clear button out of the row. Box,
 * input and button share the height of 40, which makes the whole height of the row tappable.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    marginHorizontal: PD_14,
    marginVertical: 8,
    paddingLeft: 12,
    borderRadius: radii.m,
    backgroundColor: '#F3F5F9',
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: 40,
    paddingHorizontal: 8,
    paddingVertical: 0,
    fontSize: 14,
    color: colors.title,
  },
  clear: { height: 40, paddingHorizontal: 12, justifyContent: 'center' },
  body: { flex: 1 },
});
