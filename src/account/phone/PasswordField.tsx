/*
 * Adds an eye to the input row that switches between hidden and readable text. The caller keeps
 * the password; whether it is readable is known here alone and starts as hidden each time the
 * field is mounted.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Eye, EyeOff } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { InputRow } from './InputRow';

type Props = Pick<
  ComponentProps<typeof InputRow>,
  'value' | 'onChange' | 'placeholder' | 'autoComplete'
>;

/** Hides what is typed until the student wants to see it. */
export function PasswordField(props: Props) {
  const [showCode, setShowCode] = useState(false);
  // The icon shows the present state and the label names what a press will do: hidden text has the
  // crossed eye and the label "显示密码".
  const Icon = showCode ? Eye : EyeOff;
  return (
    <InputRow
      {...props}
      secureTextEntry={!showCode}
      autoCapitalize="none"
      right={
        <Touchable
          aria-label={showCode ? '隐藏密码' : '显示密码'}
          hitSlop={8}
          onPress={() => setShowCode(!showCode)}
          style={styles.eye}
        >
          <Icon size={20} color={colors.faint} />
        </Touchable>
      }
    />
  );
}

const styles = StyleSheet.create({ eye: { paddingLeft: 10 } });
