import { Linking } from 'react-native';
import { Toast } from './feedback';

/** Hands a number to the phone's dialler, or says why it can't; tells whether the dialler has opened. */
export async function dial(phone: string | null | undefined, whenMissing = '暂无联系电话') {
  const number = String(phone ?? '').replace(/[^\d+,]/g, '');
  if (!number) {
    Toast.show(whenMissing);
    return false;
  }
  try {
    await Linking.openURL(`tel:${number}`);
    return true;
  } catch {
    Toast.show(`无法拨打电话，请手动拨打 ${phone}`);
    return false;
  }
}
