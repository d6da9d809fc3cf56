import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';

export type PlainViewProps = Pick<ViewProps, 'style' | 'children'>;

/** A box inside a list's card, where nothing but its style is asked for. */
export const PlainView: ComponentType<PlainViewProps> = View;
