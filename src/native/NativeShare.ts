import { hostModule, type ShareTarget } from './host';
import { isIOS } from './platform';

/** Sharing is the host's: it gets the request, and the module hears no answer. */
// biome-ignore lint/complexity/noStaticOnlyClass: called by this name everywhere
export class NativeShare {
  /** Shares a page of the service's web pages as a file of that name. */
  static share(fileName: string, htmlUrl: string, title: string, shareType: 0 | 1 = 1) {
    if (isIOS()) hostModule('QVRShareHTMLModule')?.navigateToShareHTML?.({ shareType, htmlUrl, fileName, title });
    else hostModule('NavigationModule')?.navigateToSharePage?.(fileName, htmlUrl, title);
  }

  /** Shares a picture file of the phone. */
  static shareImage(filePath: string, shareType: ShareTarget = 1) {
    const module = hostModule('ReactShareModule');
    const share = isIOS() ? module?.navigateToShareWatermarkPhoto : module?.shareImage;
    share?.({ filePath, shareType });
  }

  /** Shares a link card; `suffixUri` is a path of the service's web pages or a full address. */
  static shareWeb(
    title: string | undefined,
    suffixUri: string | undefined,
    description?: string | undefined,
    platformType: ShareTarget = 1,
  ) {
    hostModule('ReactShareModule')?.shareWeb?.({ title, suffixUri, description, platformType });
  }
}
