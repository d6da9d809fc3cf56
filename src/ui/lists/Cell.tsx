import { View, type ViewProps } from 'react-native';

export type CellProps = Pick<ViewProps, 'style' | 'onLayout' | 'children'>;

/** Holds a row or card of a long list, and tells its size whenever that changes. */
export const Cell = (props: CellProps) => <View {...props} />;
