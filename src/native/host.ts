import { type ColorValue, NativeModules, type ProcessedColorValue, UIManager } from 'react-native';
import type {
  AppInfo,
  BankCard,
  ChosenProject,
  CompanyInfo,
  IdCard,
  LocalFile,
  Position,
  ProjectInfo,
  Right,
} from './records';

/** A record; Android hands it over as JSON text. */
type HandedOver<T> = Partial<T> | string | null;

/** 1 is a chat (微信好友), 2 what all friends see (朋友圈). */
export type ShareTarget = 1 | 2;

/** What is missing is null, also where somebody went back: each promise settles, or the screen would wait forever. */
type Answer<T> = Promise<T | null>;

/**
 * What the host application is asked, by its native modules. Each may be missing: an older host lacks some, and none
 * is there in every host. `docs/host.md` tells a host's developer when each is called. A call fails where the native
 * method takes another number of parameters, so one that may be missing is handed over all the same.
 */
export interface HostModules {
  StorageModule: {
    getProjectInfo(answer: (project: HandedOver<ProjectInfo>) => void): void;
    getCompanyInfo(answer: (company: HandedOver<CompanyInfo>) => void): void;
    setProjectInfo(project: ProjectInfo): void;
    setCompanyInfo(company: CompanyInfo): void;
    getAppInfo(): Answer<Partial<AppInfo>>;
    getCurrentLocation(): Answer<Partial<Position>>;
    /** Android only: somebody without a project has one now. */
    notifyAfterEmptyProjectEvent(): void;
    /** A constant: the key of the map service. */
    AMapKey: string;
  };
  NavigationModule: {
    /** Closes the view that shows the module. */
    exit(): void;
    /** A link that none of the module's screens belongs to. */
    performActionWithUrl(url: string): void;
    navigateToUpdate(): void;
    /** An inspection record, of the project; the last is always 0. */
    navigateToInspectionDetail(id: string, projectId: string | undefined, type: number): void;
    /** Android only; iPhones have `navigateToShareHTML`. */
    navigateToSharePage(fileName: string, htmlUrl: string, title: string): void;
    navigateExitLogin(): void;
  };
  IdentityModule: {
    identityIdCard(): Answer<IdCard>;
    identityBankCard(): Answer<BankCard>;
  };
  /** Android only. Those that begin with "is" ask the person, the last only looks. */
  PermissionModule: {
    isCameraPermission(): Answer<Right>;
    isWritePermission(): Answer<Right>;
    isLocationPermission(): Answer<Right>;
    hasLocationPermission(): Answer<{ hasPermission?: 'true' | 'false' }>;
  };
  /** Each answers with addresses, in the order of the files, and fails when one could not be sent. */
  UploadModule: {
    /** `ext` is what the photo's watermark shows, or empty. */
    uploadImage(file: { path: string; ext: object }): Answer<string>;
    /** A receipt's photos are paths. An approval's pictures are records: one with a `url` is uploaded, and stays as it is. */
    uploadImages<Picture>(files: readonly Picture[]): Answer<(Picture | string)[]>;
    uploadApprovalImages(paths: readonly string[]): Answer<string[]>;
  };
  ReactShareModule: {
    /** `suffixUri` is a path of the service's web pages, or a full address. */
    shareWeb(card: { title?: string; suffixUri?: string; description?: string; platformType: ShareTarget }): void;
    /** Android only; iPhones have `navigateToShareWatermarkPhoto`. */
    shareImage(picture: { filePath: string; shareType: ShareTarget }): void;
    navigateToShareWatermarkPhoto(picture: { filePath: string; shareType: ShareTarget }): void;
    /** A JPEG picture as base64 text. */
    navigateToShareBaseString(picture: string): void;
    navigateToSaveBaseString(picture: string): void;
    navigateToShareFile(file: { fileUrl?: string | null; fileName?: string | null }): void;
    /** Ends once the file lies on the phone; the failure's message is shown. */
    saveFile(file: { fileUrl: string; fileName: string | null }): Promise<unknown>;
  };
  QVRCameraModule: {
    takeWaterMarkPic(options: object): Answer<LocalFile>;
    multiSelectPic(most: number): Answer<LocalFile[]>;
    /** Without a number as many as the person likes. */
    selectFile(most: number | undefined): Answer<LocalFile[]>;
    /** The host uploads these itself, and answers with their addresses. */
    takeInvoicePhotos(options: object): Answer<string[]>;
    /** Android only; iPhones are sent a link. */
    takePreReceivingOrderPhotos(
      supplierName: string,
      supplierId: string | undefined,
      projectId: string,
      projectName: string,
    ): void;
  };
  DataCenterModule: {
    /** What the host's own home page shows has changed. */
    refreshHomeInfo(): void;
    /** Android only; iPhones have `projectSelectBlock`. */
    showSwitchProjectDialog(projectId: string | undefined): Answer<ChosenProject>;
  };
  QVRProjectSelectModule: {
    projectSelectBlock(): Answer<ChosenProject>;
    changeProjectVersionProject(project: ProjectInfo): void;
  };
  SignatureModule: { launchBlank(): Answer<{ base64ImagePath?: string }> };
  /** iPhones only. */
  QVRShareHTMLModule: {
    /** `htmlUrl` is a path of the service's web pages, `shareType` 0 for a PDF and 1 for a picture. */
    navigateToShareHTML(page: { shareType: 0 | 1; htmlUrl: string; fileName: string; title: string }): void;
  };
  /** Android only: the host may cover the module until it is drawn. */
  SplashScreen: { hide(): void };
  /** React Native's own, on Android. */
  StatusBarManager: { setColor(color: ProcessedColorValue | ColorValue | null | undefined, animated: boolean): void };
}

/** A module of the host, with every member possibly missing; nothing when the host lacks the module. */
export function hostModule<K extends keyof HostModules>(name: K): Partial<HostModules[K]> | undefined {
  const module = NativeModules[name];
  if (!module) return undefined;
  return new Proxy(
    {},
    {
      get(_, key) {
        const member = module[key];
        return typeof member === 'function' ? (...args: unknown[]) => awaitHost(member.apply(module, args)) : member;
      },
    },
  );
}

let waiting = 0;

/** Whether something asked of the host or the phone, such as a photo or an upload, has yet to be answered. */
export const isHostBusy = () => waiting > 0;

export function awaitHost<Answer>(answer: Answer): Answer {
  if (!(answer instanceof Promise)) return answer;
  waiting += 1;
  return answer.finally(() => {
    waiting -= 1;
  }) as Answer;
}

/** Drawing a view that the host lacks would crash the screen. */
export const hasHostView = (
  name: 'BarChart' | 'NativeDateWheel' | 'PieChart' | 'QVRRNWatermarkView' | 'WheelPickerView',
) => Boolean(UIManager.hasViewManagerConfig?.(name));
