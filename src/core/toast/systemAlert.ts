import { type ChoiceButton, systemChoice } from './systemChoice';

type SystemQuestion = {
  title: string;
  message: string;
  ok?: string;
  /** Without it there is nothing to decide. */
  cancel?: string;
};

/** Answers whether the student agreed. */
export async function systemAlert({ title, message, ok = '确定', cancel }: SystemQuestion) {
  const refuse: ChoiceButton[] = cancel ? [{ text: cancel, style: 'cancel' }] : [];
  const buttons = [...refuse, { text: ok }];
  return (await systemChoice({ title, message, buttons })) === ok;
}
