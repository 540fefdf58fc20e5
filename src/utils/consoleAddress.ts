import Clipboard from '@react-native-clipboard/clipboard';
import { settings } from '~/settings';

/** The web console's name, as it is typed on a computer. */
export const consoleHost = settings.consoleUrl.replace(/^\w+:\/\/|\/$/g, '');

/** Whether the console's name is on the clipboard now. */
export async function copyConsoleHost() {
  try {
    Clipboard.setString(consoleHost);
    return (await Clipboard.getString()) === consoleHost;
  } catch {
    return false;
  }
}
