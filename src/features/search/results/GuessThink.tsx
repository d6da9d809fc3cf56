import { View } from 'react-native';
import { HEIGHT, HEIGHT_NAVBAR, HEIGHT_STATUSBAR, PD_14 } from '#/core/device/layout';
import { chipRows, WordChip } from '../page/WordChip';
import type { Guess } from '../store/SearchResultStore';
import { SECTION_BAR } from './pageLayout';
import { SectionHead } from './SectionHead';

type Props = {
  /** The sections of the page. */
  headList: readonly unknown[];
  data: readonly Guess[];
  onPress: (guess: Guess) => void;
};

/** At the end of a short page it leaves room to scroll the section above it to the top. */
const AT_THE_END = { minHeight: HEIGHT - HEIGHT_STATUSBAR - HEIGHT_NAVBAR - SECTION_BAR };

export const GuessThink = ({ headList, data, onPress }: Props) => (
  <View style={headList.length <= 2 && AT_THE_END}>
    <SectionHead title="猜你想搜" />
    <View style={[chipRows, { paddingLeft: PD_14, paddingBottom: 6 }]}>
      {data.map((guess) => (
        <WordChip
          key={`${guess.id}${guess.name}`}
          word={guess.name ?? ''}
          onPress={() => onPress(guess)}
        />
      ))}
    </View>
  </View>
);
