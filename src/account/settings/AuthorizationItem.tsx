/*
 * Sets up a `LinkRow` for a card of authorizations, with a call to action before the arrow and a
 * hairline between rows.
 */
import { StyleSheet } from 'react-native';
import { colors } from '#/ui/theme';
import { LinkRow } from './LinkRow';

type Props = {
  title: string;
  description?: string;
  /** Before the arrow. */
  actionText?: string;
  isLast?: boolean;
  onPress: () => void;
};

/**
 * The default text stands in only for `undefined`; an empty string leaves the arrow alone.
 */
export const AuthorizationItem = ({
  title,
  description,
  actionText = '去设置',
  isLast = false,
  onPress,
}: Props) => (
  <LinkRow
    title={title}
    description={description}
    right={actionText}
    onPress={onPress}
    style={[styles.row, !isLast && styles.line]}
  />
);

const styles = StyleSheet.create({
  row: { minHeight: 72, paddingVertical: 12, marginHorizontal: 14 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
});
