import { company } from '../service/data/company';
import { me } from '../service/data/people';
import { picture } from '../service/data/pictures';
import { address, position, region } from '../service/data/places';
import { projects } from '../service/data/projects';
import { openInvitation } from './friend';
import { download, QVRCameraModule, UploadModule } from './media';

/** The phone and the host application that the module believes to run in. */
export const phone = {
  os: 'android' as 'android' | 'ios',
  /** Whether the person works in the company workspace. */
  isCompany: false,
  /** What the module asked of the host, newest last. */
  asked: [] as { method: string; args: unknown[] }[],
  /** Shows a request that a real host would answer with a page of its own. */
  show: (_text: string) => {},
  /** Opens a link in the module, if it knows the route. */
  open: (_link: string) => false,
};

let currentCompany: object = company;
let project: object = withBothNames(projects[0]);

/** The host's record carries its id and name twice. */
function withBothNames(record: { id?: string; name?: string }) {
  return { ...record, projectId: record.id, projectName: record.name };
}

/** On Android records travel as JSON text. */
const handOver = (record: object) => (phone.os === 'android' ? JSON.stringify(record) : record);

/** A request that leaves the module: kept for tests, and told on the page. */
const leaves =
  (method: string, text: string) =>
  (...args: unknown[]) => {
    phone.asked.push({ method, args });
    phone.show([text, ...args.map((arg) => (typeof arg === 'string' ? arg : JSON.stringify(arg)))].join(' '));
  };

/** Stands for the host's dialog: each time the next project is chosen. */
let chosen = 0;
const nextProject = async () => {
  chosen = (chosen + 1) % projects.length;
  const { id, name, fullName } = projects[chosen];
  return { projectId: id, projectName: name, name, fullName };
};

const granted = async () => ({ isPermission: 'true' });

export const hostModules = {
  StorageModule: {
    // Like everything that crosses to the native side, these answers come a little later.
    getProjectInfo: (answer: (record: unknown) => void) => setTimeout(() => answer(handOver(project))),
    getCompanyInfo: (answer: (record: unknown) => void) => setTimeout(() => answer(handOver(currentCompany))),
    setProjectInfo: (record: object) => {
      project = withBothNames(record);
    },
    setCompanyInfo: (record: object) => {
      currentCompany = record;
    },
    getAppInfo: async () => ({
      identity: phone.isCompany ? 'COMPANY' : 'PROJECT',
      workType: phone.isCompany ? '' : 'personalProject',
      username: me.userName,
      userId: me.userId,
      orgName: me.userName,
      phone: me.phone,
      htmlHost: 'https://h5.vorrim.example',
    }),
    getCurrentLocation: async () => ({ ...position, ...region, address }),
    notifyAfterEmptyProjectEvent: leaves('notifyAfterEmptyProjectEvent', '项目已清空'),
    AMapKey: '',
  },
  NavigationModule: {
    exit: leaves('exit', '退出模块'),
    performActionWithUrl: (link: string) => {
      if (!phone.open(link)) leaves('performActionWithUrl', '打开原生页面')(link);
    },
    navigateToUpdate: leaves('navigateToUpdate', '打开应用更新'),
    navigateToInspectionDetail: leaves('navigateToInspectionDetail', '打开巡检记录'),
    navigateToSharePage: leaves('navigateToSharePage', '分享网页'),
    navigateExitLogin: leaves('navigateExitLogin', '退出登录'),
  },
  IdentityModule: {
    identityIdCard: async () => ({ id: '330106198503124517', name: '张建国' }),
    identityBankCard: async () => ({ card: '6222 0212 0201 1234 567' }),
  },
  PermissionModule: {
    isCameraPermission: granted,
    isWritePermission: granted,
    isLocationPermission: granted,
    hasLocationPermission: async () => ({ hasPermission: 'true' }),
  },
  ReactShareModule: {
    shareWeb: async (card: { suffixUri?: string }) => {
      leaves('shareWeb', '分享链接')(card);
      const friend = await openInvitation(card.suffixUri);
      if (friend) phone.show(`已分享，${friend}打开了邀请`);
    },
    shareImage: leaves('shareImage', '分享图片'),
    saveImage: leaves('saveImage', '保存图片'),
    saveFile: async (file: { fileUrl: string; fileName?: string }) => {
      leaves('saveFile', '保存文件')(file);
      download(file.fileUrl, file.fileName);
    },
    navigateToShareFile: leaves('navigateToShareFile', '分享文件'),
    navigateToShareWatermarkPhoto: leaves('navigateToShareWatermarkPhoto', '分享图片'),
    navigateToShareBaseString: leaves('navigateToShareBaseString', '分享图片'),
    navigateToSaveBaseString: (picture: string) => {
      phone.asked.push({ method: 'navigateToSaveBaseString', args: [picture] });
      phone.show('图片已保存到系统相册');
      download(`data:image/jpeg;base64,${picture}`, '图片.jpg');
    },
  },
  QVRCameraModule: {
    ...QVRCameraModule,
    takePreReceivingOrderPhotos: leaves('takePreReceivingOrderPhotos', '打开收料相机'),
  },
  UploadModule,
  SignatureModule: { launchBlank: async () => ({ base64ImagePath: picture(me.userName, '#8A93A3', 240, 96) }) },
  QVRShareHTMLModule: { navigateToShareHTML: leaves('navigateToShareHTML', '分享网页') },
  DataCenterModule: {
    refreshHomeInfo: () => void phone.asked.push({ method: 'refreshHomeInfo', args: [] }),
    showSwitchProjectDialog: nextProject,
  },
  QVRProjectSelectModule: {
    projectSelectBlock: nextProject,
    changeProjectVersionProject: (record: { id?: string; name?: string }) => {
      project = withBothNames(record);
      leaves('changeProjectVersionProject', '当前项目')(record.name);
    },
  },
  StatusBarManager: { setColor: () => {} },
  SplashScreen: { hide: () => {} },
};
