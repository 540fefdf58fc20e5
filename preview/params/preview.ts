import type { PreviewRouteParams } from '~/screens/Common/Preview/routes';
import { fileUrl } from '../service/data/files';
import type { Samples } from './types';

const images = ['二层钢筋绑扎.jpg', '缺失的照片.jpg', '模板支撑.jpg'].map((name) => ({ url: fileUrl(name) }));
const watermarkText = '浙江宏远建设集团 13800001234';

export const preview: Samples<PreviewRouteParams> = {
  PreviewImage: { images, startIndex: 2 },
  PreviewPdf: { url: fileUrl('劳务分包合同.pdf'), title: '劳务分包合同.pdf', watermarkText },
  OfficeOnlineViewer: { docUrl: fileUrl('施工方案.docx'), title: '施工方案.docx', watermarkText },
  WebViewPage: { url: 'https://console.vorrim.example/share/settlement/index?id=1', title: '结算单详情' },
};
