import { NativeModules, UIManager } from 'react-native';

/**
 * The host application's modules and what they are asked. Each may be missing: an older host
 * lacks some, and none is there in every host.
 */
export interface HostModules {
  StorageModule: {
    getProjectInfo(answer: (project: unknown) => void): void;
    getCompanyInfo(answer: (company: unknown) => void): void;
    setProjectInfo(project: object): void;
    setCompanyInfo(company: object): void;
    getAppInfo(): Promise<unknown>;
    getCurrentLocation(): Promise<unknown>;
    notifyAfterEmptyProjectEvent(): void;
    AMapKey: string;
  };
  NavigationModule: {
    exit(): void;
    performActionWithUrl(url: string): void;
    navigateToUpdate(): void;
    /** An inspection record, of the project; the last is always 0. */
    navigateToInspectionDetail(id: string, projectId: string | undefined, type: number): void;
    navigateToSharePage(fileName: string, htmlUrl: string, title: string): void;
    navigateExitLogin(): void;
  };
  IdentityModule: {
    identityIdCard(): Promise<unknown>;
    identityBankCard(): Promise<unknown>;
  };
  PermissionModule: Record<
    'isCameraPermission' | 'isWritePermission' | 'isLocationPermission' | 'hasLocationPermission',
    () => Promise<{ isPermission?: unknown; hasPermission?: unknown }>
  >;
  UploadModule: Record<
    'uploadImage' | 'uploadImages' | 'uploadApprovalImages',
    (...args: unknown[]) => Promise<unknown>
  >;
  ReactShareModule: Record<
    | 'shareWeb'
    | 'shareImage'
    | 'saveImage'
    | 'saveFile'
    | 'navigateToShareBaseString'
    | 'navigateToSaveBaseString'
    | 'navigateToShareFile'
    | 'navigateToShareWatermarkPhoto',
    (...args: unknown[]) => unknown
  >;
  QVRCameraModule: Record<
    | 'takeWaterMarkPic'
    | 'multiSelectPic'
    | 'selectFile'
    | 'takeInvoicePhotos'
    | 'takePreReceivingOrderPhotos'
    | 'isCameraPermission',
    (...args: unknown[]) => Promise<unknown>
  >;
  DataCenterModule: { refreshHomeInfo(): void; showSwitchProjectDialog(projectId?: string): Promise<unknown> };
  QVRProjectSelectModule: {
    projectSelectBlock(...args: unknown[]): unknown;
    changeProjectVersionProject(project: object): void;
  };
  SignatureModule: { launchBlank(): Promise<{ base64ImagePath?: string } | null> };
  QVRShareHTMLModule: { navigateToShareHTML(page: object): void };
  StatusBarManager: { setColor(color: unknown, animated: boolean): void; getHeight?(answer: unknown): void };
  SplashScreen: { hide(): void };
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
