import {
  type CSSPropertyNameList,
  type CustomBlockRenderer,
  IMGElementContainer,
  IMGElementContentAlt,
  type MixedStyleDeclaration,
  type MixedStyleRecord,
  type RenderersProps,
  RenderHTML,
  useContentWidth,
  useIMGElementProps,
  useIMGElementStateWithCache,
} from '@native-html/render';
import { createContext, type ReactNode, use, useMemo } from 'react';
import { View } from 'react-native';
import { openTextLink } from '#/navigation/openTextLink';
import { useLoaded } from '../page/useLoaded';
import { measurePicture } from '../pictures/measurePicture';
import { Picture } from '../pictures/Picture';
import { colors } from '../theme';
import { useLasting } from '../useLasting';
import { showEveryWord } from './showEveryWord';

/** As on the page, but no wider than the box around it. */
type PictureSize = { width: number; maxWidth: '100%'; aspectRatio: number };

export type HtmlContentProps = {
  html: string;
  /** Nothing is wider. */
  width: number;
  baseStyle?: MixedStyleDeclaration;
  tagsStyles?: MixedStyleRecord;
  classesStyles?: MixedStyleRecord;
  /** Of the lines under words that the server's editor underlined. */
  underlineColor?: string;
  /** Draws a picture that has loaded. Its outermost view has to take the size. */
  renderImage?: (uri: string, size: PictureSize) => ReactNode;
  /** In place of opening the address in the app. */
  onLink?: (address: string) => void;
};

const TEXT_PROPS = { allowFontScaling: false };
const BASE_STYLE = { fontSize: 14, lineHeight: 24, color: colors.text };
const TAGS_STYLES = { a: { color: colors.link, textDecorationColor: colors.link } };

const RenderImage = createContext<HtmlContentProps['renderImage']>(undefined);

const UNMEASURED = { width: 100, height: 100 };

/** The library would measure and draw with the toolkit's own picture, which can't read SVG on phones. */
const HtmlPicture: CustomBlockRenderer = (props) => {
  const renderImage = use(RenderImage);
  const element = useIMGElementProps(props);
  const contentWidth = useContentWidth() ?? 0;
  const uri = element.source.uri ?? '';
  const { value: naturalSize, status } = useLoaded(() => measurePicture(uri).catch(() => null), {
    question: uri,
  });
  const state = useIMGElementStateWithCache({
    ...element,
    contentWidth,
    cachedNaturalDimensions: naturalSize ?? UNMEASURED,
  });
  const { containerStyle, alt } = state;
  const { width, height } = state.dimensions;
  const size: PictureSize = { width, maxWidth: '100%', aspectRatio: width / height };
  return (
    <IMGElementContainer style={{ ...containerStyle, maxWidth: '100%', maxHeight: undefined }}>
      {status === 'loading' && <View style={size} />}
      {status === 'error' && <IMGElementContentAlt {...state} />}
      {status === 'success' &&
        (renderImage?.(uri, size) ?? (
          <Picture alt={alt} source={uri} contentFit="contain" style={size} />
        ))}
    </IMGElementContainer>
  );
};

const RENDERERS = { img: HtmlPicture };

const DOM_VISITORS = { onDocument: showEveryWord };
const HIDDEN_TAGS = ['xml', 'noscript'];
/** They lay words over others or out of the phone. */
const HARMFUL: CSSPropertyNameList = ['top', 'right', 'bottom', 'left', 'transform'];

export function HtmlContent({
  html,
  width,
  baseStyle = BASE_STYLE,
  tagsStyles = TAGS_STYLES,
  classesStyles,
  underlineColor,
  renderImage,
  onLink = openTextLink,
}: HtmlContentProps) {
  const source = useMemo(() => {
    const colored = `underline;text-decoration-color:${underlineColor};`;
    return { html: underlineColor ? html.replaceAll('underline;', colored) : html };
  }, [html, underlineColor]);

  // A new record would draw everything again. Left alone, the library hands any address to the system.
  const open = useLasting(onLink);
  const renderersProps = useMemo<Partial<RenderersProps>>(
    () => ({
      a: { onPress: (_event, _address, { href }) => href && open(href) },
      img: { enableExperimentalPercentWidth: true },
    }),
    [open],
  );

  return (
    <RenderImage value={renderImage}>
      <RenderHTML
        source={source}
        domVisitors={DOM_VISITORS}
        ignoredStyles={HARMFUL}
        ignoredDomTags={HIDDEN_TAGS}
        contentWidth={width}
        baseStyle={baseStyle}
        tagsStyles={tagsStyles}
        classesStyles={classesStyles}
        defaultTextProps={TEXT_PROPS}
        renderers={RENDERERS}
        renderersProps={renderersProps}
      />
    </RenderImage>
  );
}
