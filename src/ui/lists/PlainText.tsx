import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';
import { Text } from '../text/Text';

export type PlainTextProps = Pick<TextProps, 'style' | 'numberOfLines' | 'children'>;

/** Words inside a list's card, where nothing but their style is asked for. */
export const PlainText: ComponentType<PlainTextProps> = Text;
