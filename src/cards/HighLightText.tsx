import { PlainText } from '#/ui/lists/PlainText';
import { colors } from '#/ui/theme';
import { splitByKeyword } from './splitByKeyword';

type Props = {
  text?: string | null;
  keyword?: string;
  highLightColor?: string;
  /** Capitals and small letters don't match each other. */
  exactCase?: boolean;
};

/** Stands inside a `Text`, whose style and number of lines it takes. */
export function HighLightText({ text, keyword, highLightColor = colors.brand, exactCase }: Props) {
  return (
    <PlainText>
      {splitByKeyword(text, keyword, exactCase).map((piece, place) =>
        place % 2 ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
          <PlainText key={place} style={{ color: highLightColor }}>
            {piece}
          </PlainText>
        ) : (
          piece
        ),
      )}
    </PlainText>
  );
}
