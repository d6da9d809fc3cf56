import { Alert } from 'react-native';

export type SystemQuestion = {
  title: string;
  message: string;
  ok?: string;
  /** Without it there is nothing to decide. */
  cancel?: string;
};

/** The system's own dialog, above everything. Answers whether the student agreed. */
export const systemAlert = ({ title, message, ok = '确定', cancel }: SystemQuestion) =>
  new Promise<boolean>((resolve) => {
    const refuse = { text: cancel, style: 'cancel', onPress: () => resolve(false) } as const;
    const agree = { text: ok, onPress: () => resolve(true) };
    Alert.alert(title, message, cancel ? [refuse, agree] : [agree]);
  });
