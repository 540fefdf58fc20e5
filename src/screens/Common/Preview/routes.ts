import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { PreviewOptions } from '~/stores/PreviewStore';
import { blackColor } from '~/theme/colors';
import { darkOptions, type HeaderProps, lightOptions } from '~/theme/headers';

export interface PreviewRouteParams {
  PreviewImage: PreviewOptions;
  PreviewPdf: { url: string; watermarkText?: string; title?: string };
  OfficeOnlineViewer: { docUrl: string; watermarkText?: string; title?: string };
  WebViewPage: { url: string; title?: string };
}

const titled = (otherwise: string) => (props: HeaderProps<{ title?: string }>) =>
  lightOptions(props.route.params.title || otherwise)(props);

export const previewRoutes: Routes<PreviewRouteParams> = {
  PreviewImage: route(() => import('./PreviewImage'), {
    options: (props) =>
      darkOptions(props.route.params.title || '图片查看', { headerStyle: { backgroundColor: blackColor } })(props),
  }),
  PreviewPdf: route(() => import('./PreviewPdf'), { options: titled('合同附件') }),
  OfficeOnlineViewer: route(() => import('./OfficeOnlineViewer'), { options: titled('预览') }),
  WebViewPage: route(() => import('./WebViewPage'), { options: titled('') }),
};
