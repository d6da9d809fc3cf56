import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { BaseStyle, HEIGHT_STATUSBAR, IS_ANDROID, PD_20 } from '#/core/device/layout';
import { FocusAwareStatusBar } from '../header/FocusAwareStatusBar';
import { useLookup } from '../lists/useLookup';
import { hidesKeyboard } from '../page/hidesKeyboard';
import { useGoBack } from '../page/useGoBack';
import { SearchBar } from '../scroll/SearchBar';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';

type Props<Suggestion> = {
  placeholder?: string;
  text: string;
  onChangeText: (text: string) => void;
  /** Also for an empty text. */
  onSubmit: () => void;
  /** Null leaves the suggestions that are shown. */
  lookup: (text: string) => Promise<readonly Suggestion[] | null>;
  /** The words of a suggestion's row, and what ends it. */
  wordsOf: (suggestion: Suggestion) => ReactNode;
  tailOf?: (suggestion: Suggestion) => ReactNode;
  onSuggestion: (suggestion: Suggestion) => void;
  /** What the suggestions cover: a `HotSearchView`. */
  children: ReactNode;
};

/** A page on which the student types what to search for. */
export function KeywordPage<Suggestion>({
  text,
  onChangeText,
  placeholder,
  onSubmit,
  lookup,
  wordsOf,
  tailOf,
  onSuggestion,
  children,
}: Props<Suggestion>) {
  const suggestions = useLookup(text, lookup);
  const isCovered = suggestions.length > 0;
  const goBack = useGoBack();
  return (
    <View style={styles.page}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <SearchBar
        autoFocus
        value={text}
        placeholder={placeholder}
        onChange={onChangeText}
        searchPress={() => onSubmit()}
        clearVisible={text !== ''}
        clear={() => onChangeText('')}
        leftClick={goBack}
      />
      <View style={styles.body}>
        <View aria-hidden={isCovered} style={styles.body}>
          {children}
        </View>
        {isCovered && (
          <FlatList
            data={suggestions}
            keyExtractor={(_, index) => String(index)}
            {...hidesKeyboard}
            style={styles.suggestions}
            renderItem={({ item }) => (
              <Touchable
                onPress={() => onSuggestion(item)}
                style={[styles.row, BaseStyle.bottomLine]}
              >
                <Text numberOfLines={1} style={styles.words}>
                  {wordsOf(item)}
                </Text>
                {tailOf?.(item)}
              </Touchable>
            )}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: IS_ANDROID ? HEIGHT_STATUSBAR : 0, backgroundColor: colors.white },
  body: { flex: 1 },
  suggestions: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  row: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: PD_20 },
  words: { flex: 1, fontSize: 15, color: colors.title },
});
