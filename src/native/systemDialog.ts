import { Alert } from 'react-native';
import { Cancelled } from '~/utils/feedback';

const open = new Set<string>();

/** Like `alert`, but in the phone's own dialog; ends once the person has read it. */
export const alertBySystem = (message: string) =>
  new Promise<void>((resolve) => {
    if (open.has(message)) return resolve();
    open.add(message);
    const close = () => {
      open.delete(message);
      resolve();
    };
    Alert.alert('', message, [{ text: '确定', onPress: close }], { cancelable: false });
  });

/** Like `confirm`, but in the phone's own dialog, which a tap beside it doesn't close. */
export function confirmBySystem(title: string, message = '') {
  const question = `${title}\n${message}`;
  return new Promise<void>((resolve, reject) => {
    if (open.has(question)) return reject(new Cancelled());
    open.add(question);
    const answer = (end: () => void) => () => {
      open.delete(question);
      end();
    };
    const buttons = [
      { text: '确定', onPress: answer(resolve) },
      { text: '取消', style: 'cancel' as const, onPress: answer(() => reject(new Cancelled())) },
    ];
    Alert.alert(title, message, buttons, { cancelable: false });
  });
}
