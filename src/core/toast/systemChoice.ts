import { Alert } from 'react-native';

export type ChoiceButton = { text: string; style?: 'default' | 'cancel' | 'destructive' };

export type SystemChoice = { title: string; message?: string; buttons: ChoiceButton[] };

/** The system's own dialog, above everything. Answers the text of the pressed button. */
export const systemChoice = ({ title, message, buttons }: SystemChoice) =>
  new Promise<string | null>((resolve) => {
    Alert.alert(
      title,
      message,
      buttons.map((button) => ({ ...button, onPress: () => resolve(button.text) })),
    );
  });
