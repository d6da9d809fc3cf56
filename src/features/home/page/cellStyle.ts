/*
 * Holds an empty style, so it changes nothing about a cell.
 */
import type { ViewStyle } from 'react-native';

export const cellStyle: ViewStyle = {};
