/*
 * Lists the suggestions for the typed text over the rest of the search screen, with the keyword
 * highlighted and a coloured tag for the kind. A tap turns the suggestion into a history entry and
 * hands it to the parent, which opens it.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { HighLightText } from '#/cards/HighLightText';
import { BaseStyle, HEIGHT_HEADER, PD_20 } from '#/core/device/layout';
import { hidesKeyboard } from '#/ui/page/hidesKeyboard';
import type { SearchHistoryEntry } from '#/ui/search/searchHistory';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { Suggestion } from './askSuggestions';

type Props = {
  suggestions: readonly Suggestion[];
  /** Stands out in each. */
  keyword: string;
  /**
   * The entry's keyword is the suggestion's full name and not the letters typed. The source passed
   * from here is 1.
   */
  onPress: (entry: SearchHistoryEntry, click_source: number) => void;
};

/**
 * Keyed by the suggestion's type; the word is the label and the rest is spread into its style.
 */
const TAGS: Record<number, { word: string; color: string; backgroundColor: string }> = {
  1: { word: '院校', color: '#E8690B', backgroundColor: '#FFF3EA' },
  2: { word: '专业', color: '#16905B', backgroundColor: '#E8F7F0' },
  3: { word: '本科', color: colors.brand, backgroundColor: colors.brandSoft },
};

/** Covers the screen below its search bar while there are suggestions. */
export function SearchRecommend({ suggestions, keyword, onPress }: Props) {
  // Without this the empty cover would hide the history and the hot lists beneath.
  if (suggestions.length === 0) return null;
  return (
    <ScrollView {...hidesKeyboard} style={styles.cover}>
      {suggestions.map((suggestion) => {
        // The three together form the row's key, so a university and a programme with the same id
        // don't clash.
        const { id, cname, type } = suggestion;
        // A type of null becomes 0 and a missing one NaN. Neither has an entry, so the row is
        // drawn without a tag.
        const { word, ...look } = TAGS[Number(type)] ?? {};
        return (
          <Touchable
            key={`${type}-${id}-${cname}`}
            onPress={() => onPress({ ...suggestion, keyword: cname, search_type: 1 }, 1)}
            style={[styles.row, BaseStyle.bottomLine]}
          >
            <Text style={styles.name}>
              <HighLightText text={cname} keyword={keyword} exactCase />
            </Text>
            {word !== undefined && <Text style={[styles.tag, look]}>{word}</Text>}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * Starting at HEIGHT_HEADER keeps the search bar visible and usable above the cover.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    top: HEIGHT_HEADER,
    zIndex: 100,
    backgroundColor: colors.white,
  },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: PD_20,
    paddingVertical: 8,
  },
  name: { flex: 1, fontSize: 15, lineHeight: 21, color: colors.title },
  tag: {
    paddingHorizontal: 6,
    borderRadius: radii.s,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
  },
});
