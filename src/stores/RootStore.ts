import { action, observable, runInAction } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { LoadingStore } from '~/framework/LoadingStore';
import { hostModule } from '~/native/host';
import * as host from '~/native/NativeBridge';
import type { AppInfo, CompanyInfo, Identity, InitParams, ProjectInfo } from '~/native/records';
import { settings } from '~/settings';
import { setCompanySource } from '~/utils/ApiClient';
import { isSameId } from '~/utils/ids';
import { parseRecord } from '~/utils/links';
import { CommonStore } from './CommonStore';
import { CurrentProjectStore } from './CurrentProjectStore';
import { DataStore } from './DataStore';
import type * as FeatureStores from './featureStores';
import { HomeStore } from './HomeStore';
import { MainStore } from './MainStore';
import { NotificationStore } from './NotificationStore';
import { PermissionStore } from './PermissionStore';
import { PreviewStore } from './PreviewStore';
import { TagStore } from './TagStore';

let features: typeof FeatureStores | undefined;

/** The stores of the features come with the first screen of any: `route()` waits for them. */
export const loadFeatureStores = async () => {
  features ??= await import('./featureStores');
};

/** The one store of the module: who works where, and every domain store. */
export class RootStore {
  @observable accessor projectId: string | undefined = '';
  @observable accessor companyId: string | undefined = '';
  /** Counts how often the person has changed to another project by hand. */
  @observable accessor switches = 0;
  identity: Identity = '';
  /** "personalProject" marks the personal-project workspace. */
  workType?: string;
  @observable accessor projectName: string | undefined;
  fullName?: string;
  tenantId?: string;
  type?: number;
  managementType?: number;
  projectLeader?: string;
  leaderPhone?: string;
  positionIdNames?: readonly string[];
  address?: string;
  companyName?: string;
  username?: string;
  userId?: string;
  phone?: string;
  orgName?: string;
  /** Base address of the service's H5 pages. */
  htmlHost?: string;
  /** Address of the web console, ending with "/". */
  newHtmlHost?: string;
  readonly root = this;

  /** Opens a link in the module, or hands it to the host. Set when the module starts. */
  redirect: (url: string, forceNative?: boolean, source?: { isFromOutside?: boolean }) => void = () => {};

  private readonly stores = new Map<unknown, unknown>();

  /** Each store is made when it is first asked for, so that their number doesn't delay the start. */
  private made<Store>(Store: new (root: RootStore) => Store): Store {
    let store = this.stores.get(Store) as Store | undefined;
    if (!store) {
      store = new Store(this);
      this.stores.set(Store, store);
    }
    return store;
  }

  /** What the stores have kept of the former company. */
  forgetAnswers() {
    for (const store of this.stores.values()) if (store instanceof BaseStore) store.forgetAnswers();
  }

  private ofFeature<Name extends keyof typeof FeatureStores>(name: Name) {
    if (!features) throw new Error(`${name} is asked for before any feature has been opened`);
    return this.made<InstanceType<(typeof FeatureStores)[Name]>>(features[name] as never);
  }

  // Sorted by name.
  get addressBookStore() {
    return this.ofFeature('AddressBookStore');
  }

  get addressStore() {
    return this.ofFeature('AddressStore');
  }

  get approvalDetailStore() {
    return this.ofFeature('ApprovalDetailStore');
  }

  get approvalStore() {
    return this.ofFeature('ApprovalStore');
  }

  get attendanceStore() {
    return this.ofFeature('AttendanceStore');
  }

  get authorityStore() {
    return this.ofFeature('AuthorityStore');
  }

  get bankStore() {
    return this.ofFeature('BankStore');
  }

  get callMaterialStore() {
    return this.ofFeature('CallMaterialStore');
  }

  get cameraStore() {
    return this.ofFeature('CameraStore');
  }

  get cashSingInStore() {
    return this.ofFeature('CashSingInStore');
  }

  get checkWarehouseStore() {
    return this.ofFeature('CheckWarehouseStore');
  }

  get circleStore() {
    return this.ofFeature('CircleStore');
  }

  get commentStore() {
    return this.ofFeature('CommentStore');
  }

  get commonStore() {
    return this.made(CommonStore);
  }

  get companyBoardStore() {
    return this.ofFeature('CompanyBoardStore');
  }

  get contactStore() {
    return this.ofFeature('ContactStore');
  }

  get contractStore() {
    return this.ofFeature('ContractStore');
  }

  get dailyNewSpaperStore() {
    return this.ofFeature('DailyNewSpaperStore');
  }

  get dataCenterStore() {
    return this.ofFeature('DataCenterStore');
  }

  get dataStore() {
    return this.made(DataStore);
  }

  get diaryStore() {
    return this.ofFeature('DiaryStore');
  }

  get enquiryStore() {
    return this.ofFeature('EnquiryStore');
  }

  get exceptionListStore() {
    return this.ofFeature('ExceptionListStore');
  }

  get exceptionStore() {
    return this.ofFeature('ExceptionStore');
  }

  get homeStore() {
    return this.made(HomeStore);
  }

  get inspectionStore() {
    return this.ofFeature('InspectionStore');
  }

  get inquiryStore() {
    return this.ofFeature('InquiryStore');
  }

  get invoiceStore() {
    return this.ofFeature('InvoiceStore');
  }

  get inWarehouseStore() {
    return this.ofFeature('InWarehouseStore');
  }

  get laborStore() {
    return this.ofFeature('LaborStore');
  }

  get labourServiceStore() {
    return this.ofFeature('LabourServiceStore');
  }

  get leasesStore() {
    return this.ofFeature('LeasesStore');
  }

  get loading() {
    return this.made(LoadingStore);
  }

  get locationStore() {
    return this.ofFeature('LocationStore');
  }

  get machineTeamStore() {
    return this.ofFeature('MachineTeamStore');
  }

  get mainStore() {
    return this.made(MainStore);
  }

  get managerStore() {
    return this.ofFeature('ManagerStore');
  }

  get managerSuggestStore() {
    return this.ofFeature('ManagerSuggestStore');
  }

  get materialApplyStore() {
    return this.ofFeature('MaterialApplyStore');
  }

  get materialInfo() {
    return this.ofFeature('MaterialInfoStore');
  }

  get materialsBoardStore() {
    return this.ofFeature('MaterialsBoardStore');
  }

  get materialsInquiryStore() {
    return this.ofFeature('MaterialsInquiryStore');
  }

  get materialSelectedStore() {
    return this.ofFeature('MaterialSelectedStore');
  }

  get myWaitingTaskStore() {
    return this.ofFeature('MyWaitingTaskStore');
  }

  get noticeDetailStore() {
    return this.ofFeature('NoticeDetailStore');
  }

  get newApprovalStore() {
    return this.ofFeature('NewApprovalStore');
  }

  get notificationStore() {
    return this.made(NotificationStore);
  }

  get orderStore() {
    return this.ofFeature('OrderStore');
  }

  get organizationStore() {
    return this.ofFeature('OrganizationStore');
  }

  get outWarehouseStore() {
    return this.ofFeature('OutWarehouseStore');
  }

  get paymentPlanStore() {
    return this.ofFeature('PaymentPlanStore');
  }

  get paymentRequestStore() {
    return this.ofFeature('PaymentRequestStore');
  }

  get permissionManagerStore() {
    return this.ofFeature('PermissionManagerStore');
  }

  get permissionStore() {
    return this.made(PermissionStore);
  }

  get piecemealProcurementStore() {
    return this.ofFeature('PiecemealProcurementStore');
  }

  get piecemealStore() {
    return this.ofFeature('PiecemealStore');
  }

  get preInput() {
    return this.ofFeature('PreInputStore');
  }

  get previewStore() {
    return this.made(PreviewStore);
  }

  get procurement() {
    return this.ofFeature('ProcurementStore');
  }

  get procurementPlanStore() {
    return this.ofFeature('ProcurementPlanStore');
  }

  get procurementStore() {
    return this.ofFeature('PurchaseOrderStore');
  }

  get procurementWaitStore() {
    return this.ofFeature('ProcurementWaitStore');
  }

  get project() {
    return this.made(CurrentProjectStore);
  }

  get projectManagerStore() {
    return this.ofFeature('ProjectManagerStore');
  }

  get projectStore() {
    return this.ofFeature('ProjectStore');
  }

  get projectSubitems() {
    return this.ofFeature('ProjectSubitemsStore');
  }

  get quotationStore() {
    return this.ofFeature('QuotationStore');
  }

  get receiveDocStore() {
    return this.ofFeature('ReceiveDocStore');
  }

  get receivingMaterialStore() {
    return this.ofFeature('ReceivingMaterialStore');
  }

  get rectifyStore() {
    return this.ofFeature('RectifyStore');
  }

  get scheduleStore() {
    return this.ofFeature('ScheduleStore');
  }

  get safetyStore() {
    return this.ofFeature('SafetyStore');
  }

  get recordThingsStore() {
    return this.ofFeature('RecordThingsStore');
  }

  get settlementManageStore() {
    return this.ofFeature('SettlementManageStore');
  }

  get stockListStore() {
    return this.ofFeature('StockListStore');
  }

  get superviseStore() {
    return this.ofFeature('SuperviseStore');
  }

  get supplier() {
    return this.ofFeature('SupplierStore');
  }

  get tagStore() {
    return this.made(TagStore);
  }

  get tailingStore() {
    return this.ofFeature('TailingStore');
  }

  get taskStore() {
    return this.ofFeature('TaskStore');
  }

  get team() {
    return this.ofFeature('TeamInfoStore');
  }

  get teamStore() {
    return this.ofFeature('TeamStore');
  }

  get wage() {
    return this.ofFeature('WageStore');
  }

  get visitStore() {
    return this.ofFeature('VisitStore');
  }

  get warehouseStore() {
    return this.ofFeature('WarehouseStore');
  }

  get workBenchStore() {
    return this.ofFeature('WorkBenchStore');
  }

  get workers() {
    return this.ofFeature('WorkersStore');
  }

  get workerStore() {
    return this.ofFeature('WorkerStore');
  }

  get workinghours() {
    return this.ofFeature('WorkingHoursStore');
  }

  get workload() {
    return this.ofFeature('WorkloadStore');
  }

  /** What each open showing found when it began, the first one first. */
  private readonly found: Place[] = [];

  /**
   * Begins a showing of the module with what the host gives it. The answer ends it: who works where is then again as
   * the showing below had it, but for what was chosen by hand meanwhile. With none below, all stays.
   */
  @action beginShowing(params?: Partial<InitParams> | string) {
    const before = this.place();
    this.found.push(before);
    if (params) this.initParams(params);
    return action(() => {
      const at = this.found.indexOf(before);
      if (at < 0) return;
      const above = this.found[at + 1];
      if (above) Object.assign(above, before);
      else if (at > 0) Object.assign(this, before);
      this.found.splice(at, 1);
    });
  }

  private place(): Place {
    return Object.fromEntries(PLACE_FIELDS.map((field) => [field, this[field]]));
  }

  /** What the person chose holds for every showing. */
  private takeEverywhere(chosen: Place) {
    if ('projectId' in chosen && !isSameId(chosen.projectId, this.projectId)) this.switches += 1;
    for (const place of [this, ...this.found]) Object.assign(place, chosen);
  }

  /** What the host says late is news only to who doesn't know better. */
  @action private fillGaps(said: Place) {
    for (const place of [this, ...this.found] as Record<string, unknown>[])
      for (const [field, value] of Object.entries(said)) place[field] ||= value;
  }

  /** Ends once the host has said which project is current, if any. */
  readonly whenProjectKnown: Promise<void>;

  constructor() {
    this.whenProjectKnown = host.getProjectInfo().then(
      action((project) => {
        if (!this.projectId) this.project.setProjectInfo(project);
        this.fillGaps({ projectId: project.id ?? '', projectName: project.name });
      }),
    );
    host.getCompanyInfo().then(
      action((company) => {
        if (company.id) this.companyId = company.id;
        this.fillGaps({ companyId: company.id });
      }),
    );
    this.getAppInfo();
  }

  isProjectIdentity() {
    return this.identity === 'PROJECT';
  }

  checkPersonalProject() {
    return this.workType === 'personalProject';
  }

  getProjectInfo() {
    return { projectId: this.projectId, projectName: this.projectName };
  }

  async getProjectId(): Promise<string | undefined> {
    if (this.projectId) return this.projectId;
    const { projectId } = await host.getProjectInfo();
    this.fillGaps({ projectId });
    return this.projectId;
  }

  async getCompanyId(): Promise<string | undefined> {
    if (!this.companyId) this.fillGaps({ companyId: (await host.getCompanyInfo()).id });
    return this.companyId;
  }

  /** Who is using the module, once the host has said. */
  async getUserId(): Promise<string | undefined> {
    if (!this.userId) await this.getAppInfo();
    return this.userId;
  }

  @action setProjectId(id: string | undefined) {
    this.projectId = id;
  }

  @action setProjectName(name: string | undefined) {
    this.projectName = name;
  }

  setIdentity(identity: Identity) {
    this.identity = identity;
  }

  /** Makes another project the current one in the personal-project workspace. */
  @action changeProjectVersionProject(project: ProjectInfo) {
    hostModule('QVRProjectSelectModule')?.changeProjectVersionProject?.(project);
    this.takeEverywhere({ projectId: project.id, projectName: project.name });
  }

  /** A project goes by its new name wherever it is the current one, also in the host. */
  async renameProject(id: string, name: string) {
    runInAction(() => {
      for (const place of [this, ...this.found]) if (isSameId(place.projectId, id)) place.projectName = name;
    });
    this.mainStore.renameProject(id, name);
    const known = await host.getProjectInfo();
    if (!isSameId(known.id, id)) return;
    hostModule('QVRProjectSelectModule')?.changeProjectVersionProject?.({ ...known, name, projectName: name });
  }

  /** Takes a project as the current one and tells the host. */
  @action setProjectInfo(project: ProjectInfo) {
    const isProject = project.type !== 1;
    this.takeEverywhere({
      projectId: isProject ? project.id : undefined,
      projectName: isProject ? project.name : undefined,
    });
    this.fullName = isProject ? project.fullName : undefined;
    this.tenantId = project.tenantId;
    this.type = project.type;
    this.managementType = project.managementType;
    this.projectLeader = project.projectLeader;
    this.leaderPhone = project.leaderPhone;
    this.positionIdNames = project.positionIdNames;
    this.address = project.address;
    host.setProjectInfo(project);
  }

  getRootProjectInfo() {
    const { projectName, projectId, fullName, tenantId, managementType, projectLeader, positionIdNames } = this;
    return { name: projectName, id: projectId, fullName, tenantId, managementType, projectLeader, positionIdNames };
  }

  @action setCompanyInfo(company: CompanyInfo) {
    this.takeEverywhere({ companyId: company.id, companyName: company.name });
    this.tenantId = company.tenantId;
  }

  getRootCompanyInfo() {
    return { name: this.companyName, id: this.companyId, tenantId: this.tenantId };
  }

  async getCompanyName() {
    this.companyName = (await host.getCompanyInfo()).name;
    return this.companyName;
  }

  async getAppInfo() {
    let info: Partial<AppInfo>;
    try {
      info = await host.getAppInfo();
    } catch {
      // The host knows nobody: what the module was started with stays in force.
      return;
    }
    if (!info.identity) return;
    const { identity, workType, username, userId, orgName, phone, htmlHost } = info;
    Object.assign(this, { identity, workType, username, userId, orgName, phone, htmlHost });
    this.deriveConsole(htmlHost);
  }

  /** Applies what the host starts the module with; empty fields leave what is there. */
  @action initParams(params: Partial<InitParams> | string) {
    const given = parseRecord<InitParams>(params);
    for (const field of INIT_FIELDS) {
      if (given[field]) (this as Record<string, unknown>)[field] = given[field];
    }
    this.deriveConsole(given.htmlHost);
  }

  private deriveConsole(htmlHost: string | undefined) {
    if (htmlHost) this.newHtmlHost = htmlHost.includes('fat') ? settings.testConsoleUrl : settings.consoleUrl;
  }
}

const INIT_FIELDS = [
  'projectId',
  'projectName',
  'companyName',
  'companyId',
  'identity',
  'username',
  'phone',
  'orgName',
  'htmlHost',
  'workType',
] as const satisfies readonly (keyof InitParams)[];

/** All that a showing can set, directly or not. */
const PLACE_FIELDS = [...INIT_FIELDS, 'newHtmlHost'] as const;
type Place = Partial<Pick<RootStore, (typeof PLACE_FIELDS)[number]>>;

let rootStore: RootStore;

/** For code that is neither a store nor a screen. */
export const getRootStore = () => rootStore;
export const setRootStore = (store: RootStore) => {
  rootStore = store;
  setCompanySource(() => store.companyId);
};
