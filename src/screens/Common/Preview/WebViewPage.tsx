import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { whiteColor } from '~/theme/colors';
import { WebPage } from './shared/WebPage';

export default function WebPageScreen({ route }: ScreenProps<'WebViewPage'>) {
  return (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <WebPage url={route.params.url} />
    </>
  );
}
