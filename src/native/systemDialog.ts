import { Alert } from 'react-native';
import { Cancelled } from '~/utils/feedback';

/** Like `confirm`, but in the phone's own dialog, which a tap beside it doesn't close. */
export const confirmBySystem = (title: string, message = '') =>
  new Promise<void>((resolve, reject) => {
    const buttons = [
      { text: '确定', onPress: () => resolve() },
      { text: '取消', style: 'cancel' as const, onPress: () => reject(new Cancelled()) },
    ];
    Alert.alert(title, message, buttons, { cancelable: false });
  });
