import type { AlertButton } from 'react-native';
import { confirm, feedback } from '~/utils/feedback';

/** The phone's own dialog with its one or two buttons, drawn as the module's. */
export const Alert = {
  alert(title: string, message = '', buttons: AlertButton[] = []) {
    const no = buttons.find(({ style }) => style === 'cancel');
    const yes = buttons.find((button) => button !== no);
    if (yes && !no) return feedback.ask({ title, message, confirm: yes.text ?? '', answer: () => yes.onPress?.() });
    confirm(message, title, { confirm: yes?.text, cancel: no?.text }).then(
      () => yes?.onPress?.(),
      () => no?.onPress?.(),
    );
  },
};
