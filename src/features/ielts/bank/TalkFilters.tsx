/*
 * Draws the two filter rows of the question bank, parts above and types below, from options the
 * caller has loaded. It keeps no state: the chosen option is worked out by comparing codes with
 * `filter`, and a press hands a complete new filter to `onChoose`, so the highlight moves once the
 * caller passes that filter back. The first row also holds the button to the score records with
 * its unread count.
 */
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { newRouteTo } from '#/navigation/newRouteTo';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Art } from '../page/Art';
import { tints } from '../page/tints';
import { UnreadCount } from '../page/UnreadCount';
import type { Numeric } from '../records';

/** Codes of the options; the empty type stands for all. */
export type TalkFilter = { talk_part: string; talk_type: string };

/**
 * Keyed by the names of `TalkFilter`, so a field added there gets its option list here. A list may
 * be absent or null while the options load; the part tabs are then missing, while the types still
 * offer 全部.
 */
export type TalkOptions = { [Name in keyof TalkFilter]?: { code: Numeric; name: string }[] | null };

type Props = {
  options: TalkOptions | null | undefined;
  filter: TalkFilter;
  /**
   * Receives the whole filter, not the change. It is also called for an option that is chosen
   * already.
   */
  onChoose: (filter: TalkFilter) => void;
};

/** The parts as tabs, the way to the score records, and the types below. */
export function TalkFilters({ options, filter, onChoose }: Props) {
  return (
    <>
      <View style={styles.parts}>
        {options?.talk_part?.map(({ code, name }) => {
          // Codes may come as numbers or strings while the filter holds strings, so code 2 has to
          // become '2' before the strict comparison. A press on a part also sets `talk_type` back
          // to '', so a type picked under the former part does not carry over.
          const isChosen = String(code) === filter.talk_part;
          return (
            <Touchable
              key={code}
              role="tab"
              aria-selected={isChosen}
              onPress={() => onChoose({ talk_part: String(code), talk_type: '' })}
              style={styles.part}
            >
              <Text style={[styles.partName, isChosen && styles.chosenPart]}>{name}</Text>
              {isChosen && <View style={styles.underline} />}
            </Touchable>
          );
        })}
        <Touchable onPress={() => newRouteTo('yasiscorerecord')} style={styles.records}>
          <Art name="mobile/new-logo/avatar.png" size={20} />
          <Text style={styles.recordsName}>评分记录</Text>
          <UnreadCount of="unReadMessage" />
        </Touchable>
      </View>
      <View style={styles.types}>
        {[{ code: '', name: '全部' }, ...(options?.talk_type ?? [])].map(({ code, name }) => {
          // The entry put in front has the code '' and so is the chosen one when no type is set. A
          // press here spreads `filter` first and keeps the part.
          const isChosen = String(code) === filter.talk_type;
          return (
            <Touchable
              key={code}
              aria-selected={isChosen}
              onPress={() => onChoose({ ...filter, talk_type: String(code) })}
              style={[styles.type, isChosen && styles.chosenType]}
            >
              <Text style={[styles.typeName, isChosen && { color: colors.white }]}>{name}</Text>
            </Touchable>
          );
        })}
      </View>
    </>
  );
}

/**
 * The underline is positioned absolutely, so it takes no room in the tab when it appears. The
 * automatic left margin of `records` pushes that button to the right end of the row.
 */
const styles = createAdaptiveStyleSheet({
  parts: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 43,
    paddingLeft: 8,
    paddingRight: 14,
  },
  part: { height: 43, paddingHorizontal: 10, justifyContent: 'center', alignItems: 'center' },
  partName: { fontSize: 15, color: colors.text },
  chosenPart: { fontSize: 18, fontWeight: '700', color: colors.title },
  underline: {
    position: 'absolute',
    bottom: 4,
    width: 18,
    height: 3,
    borderRadius: 2,
    backgroundColor: tints.blue,
  },
  records: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    width: 88,
    height: 26,
    marginLeft: 'auto',
    paddingLeft: 4,
    borderRadius: 13,
    backgroundColor: colors.white,
  },
  recordsName: { fontSize: 12, color: tints.blue },
  types: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    height: 44,
    marginBottom: 4,
    paddingHorizontal: 14,
  },
  type: { paddingHorizontal: 16, borderRadius: 14, backgroundColor: '#FFFFFFB3' },
  chosenType: { backgroundColor: tints.blue },
  typeName: { fontSize: 13, lineHeight: 28, color: colors.text },
});
