import {
  type CustomBlockRenderer,
  IMGElementContainer,
  IMGElementContentError,
  IMGElementContentLoading,
  IMGElementContentSuccess,
  type MixedStyleDeclaration,
  type MixedStyleRecord,
  type RenderersProps,
  RenderHTML,
  useIMGElementProps,
  useIMGElementState,
} from '@native-html/render';
import { createContext, type ReactNode, use, useLayoutEffect, useMemo, useRef } from 'react';
import { newRouteTo } from '#/navigation/newRouteTo';
import { colors } from '../theme';

export type HtmlContentProps = {
  html: string;
  /** Nothing is wider. */
  width: number;
  baseStyle?: MixedStyleDeclaration;
  tagsStyles?: MixedStyleRecord;
  classesStyles?: MixedStyleRecord;
  /** Of the lines under words that the server's editor underlined. */
  underlineColor?: string;
  /** Draws a picture that has loaded, in the size that it has on the page. */
  renderImage?: (uri: string, size: { width: number; height: number }) => ReactNode;
  /** In place of opening the address in the app. */
  onLink?: (address: string) => void;
};

const TEXT_PROPS = { allowFontScaling: false };
const BASE_STYLE = { fontSize: 14, lineHeight: 24, color: colors.text };
const TAGS_STYLES = { a: { color: colors.link, textDecorationColor: colors.link } };

const RenderImage = createContext<HtmlContentProps['renderImage']>(undefined);

const Picture: CustomBlockRenderer = (props) => {
  const renderImage = use(RenderImage);
  const state = useIMGElementState(useIMGElementProps(props));
  return (
    <IMGElementContainer style={state.containerStyle}>
      {state.type === 'loading' && <IMGElementContentLoading {...state} />}
      {state.type === 'error' && <IMGElementContentError {...state} />}
      {state.type === 'success' &&
        (renderImage?.(state.source.uri ?? '', state.dimensions) ?? (
          <IMGElementContentSuccess {...state} />
        ))}
    </IMGElementContainer>
  );
};

const RENDERERS = { img: Picture };

export function HtmlContent({
  html,
  width,
  baseStyle = BASE_STYLE,
  tagsStyles = TAGS_STYLES,
  classesStyles,
  underlineColor,
  renderImage,
  onLink = newRouteTo,
}: HtmlContentProps) {
  const source = useMemo(() => {
    const colored = `underline;text-decoration-color:${underlineColor};`;
    return { html: underlineColor ? html.replaceAll('underline;', colored) : html };
  }, [html, underlineColor]);

  // A new record would draw everything again. Left alone, the library hands any address to the system.
  const open = useRef(onLink);
  useLayoutEffect(() => {
    open.current = onLink;
  });
  const renderersProps = useMemo<Partial<RenderersProps>>(
    () => ({
      a: { onPress: (_event, _address, { href }) => href && open.current(href) },
      img: { enableExperimentalPercentWidth: true },
    }),
    [],
  );

  return (
    <RenderImage value={renderImage}>
      <RenderHTML
        source={source}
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
