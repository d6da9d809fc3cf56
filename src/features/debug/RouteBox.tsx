/*
 * Offers a text field that opens the address typed into it. The text lives in `url`, which the
 * field, the clear button and both ways of submitting share, and newRouteTo does the opening.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { CircleX } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii, spaces } from '#/ui/theme';

/** Opens whatever a link could. */
export function RouteBox() {
  // Starts with a working example, a major's page, so the jump can be tried without typing.
  const [url, setUrl] = useState(addressTo('major', { id: 63059 }));
  // Serves the button and the keyboard's go key alike. An empty field does nothing; since every
  // change is trimmed before it is stored, typing only spaces counts as empty too.
  const searchPress = () => {
    if (url) newRouteTo(url);
  };

  return (
    <View style={styles.bar}>
      <View style={styles.box}>
        <TextInput
          value={url}
          placeholder="输入h5地址或者不带前缀的原生地址"
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="go"
          onChangeText={(text) => setUrl(text.trim())}
          onSubmitEditing={searchPress}
          style={styles.input}
        />
        {url !== '' && (
          <Touchable aria-label="清除" onPress={() => setUrl('')} style={styles.clear}>
            <CircleX size={16} color={colors.faint} />
          </Touchable>
        )}
      </View>
      <Touchable onPress={searchPress} style={styles.button}>
        <Text style={styles.label}>跳转</Text>
      </Touchable>
    </View>
  );
}

/**
 * `flex: 1` with `minWidth: 0` lets the input shrink beside the clear button, so a long address
 * does not push that button out of the box.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: spaces.s,
    paddingHorizontal: PD_20,
    paddingVertical: spaces.m,
    backgroundColor: colors.white,
  },
  box: { flex: 1, flexDirection: 'row', borderRadius: radii.m, backgroundColor: colors.page },
  input: {
    flex: 1,
    minWidth: 0,
    height: 40,
    paddingLeft: spaces.m,
    fontSize: 14,
    color: colors.title,
  },
  clear: { justifyContent: 'center', paddingHorizontal: spaces.m },
  button: {
    justifyContent: 'center',
    paddingHorizontal: spaces.l,
    borderRadius: radii.m,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.white },
});
