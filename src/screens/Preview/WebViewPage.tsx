import { FocusStatusBar } from '../../components/headers/FocusStatusBar';
import { whiteColor } from '../../theme/colors';
import type { ScreenProps } from '../../theme/headers';
import { WebPage } from './WebPage';

export default function WebPageScreen({ route }: ScreenProps) {
  return (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <WebPage url={route.params?.url} />
    </>
  );
}
