import { Alert } from 'react-native';
import { Alert as drawn } from '../preview/web/Alert';

/** Shows the phone's own dialogs on the screen, as the preview does, so that their buttons can be tapped. */
export const showSystemDialogs = () => jest.spyOn(Alert, 'alert').mockImplementation(drawn.alert);
