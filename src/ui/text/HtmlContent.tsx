import {
  type CustomBlockRenderer,
  IMGElementContainer,
  IMGElementContentError,
  IMGElementContentLoading,
  type MixedStyleDeclaration,
  type MixedStyleRecord,
  RenderHTML,
  useIMGElementProps,
  useIMGElementState,
} from '@native-html/render';
import { createContext, type ReactNode, use, useMemo } from 'react';
import { newRouteTo } from '#/navigation/newRouteTo';
import { colors } from '../theme';

/** With the size that it has on the page. */
export type HtmlPicture = { uri: string; width: number; height: number };

export type HtmlContentProps = {
  html: string;
  /** Nothing is wider. */
  width: number;
  baseStyle?: MixedStyleDeclaration;
  tagsStyles?: MixedStyleRecord;
  classesStyles?: MixedStyleRecord;
  /** Of the lines under words that the editor underlined. */
  underlineColor?: string;
  /** Draws a picture that has loaded. */
  renderImage?: (picture: HtmlPicture) => ReactNode;
  /** In place of opening the address in the app. */
  onLink?: (address: string) => void;
};

const TEXT_PROPS = { allowFontScaling: false };
const BASE_STYLE = { fontSize: 16, lineHeight: 24, color: colors.title };
const TAGS_STYLES = { a: { color: colors.link, textDecorationColor: colors.link } };

const RenderImage = createContext<HtmlContentProps['renderImage']>(undefined);

const Picture: CustomBlockRenderer = (props) => {
  const renderImage = use(RenderImage);
  const state = useIMGElementState(useIMGElementProps(props));
  ...
};
