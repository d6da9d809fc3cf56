import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { splitByKeyword } from './splitByKeyword';

type Props = {
  text?: string;
  keyword?: string;
  highLightColor?: string;
};

/** Stands inside a `Text`, whose style and number of lines it takes. */
export function HighLightText({ text, keyword, highLightColor = colors.brand }: Props) {
  return (
    <Text>
      {splitByKeyword(text, keyword).map((piece, place) =>
        place % 2 ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
          <Text key={place} style={{ color: highLightColor }}>
            {piece}
          </Text>
        ) : (
          piece
        ),
      )}
    </Text>
  );
}
