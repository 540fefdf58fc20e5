import { action, observable } from 'mobx';
import { LoadingStore } from '~/framework/LoadingStore';
import { hostModule } from '~/native/host';
import * as host from '~/native/NativeBridge';
import type { AppInfo, CompanyInfo, Identity, InitParams, ProjectInfo } from '~/native/records';
import { settings } from '~/settings';
import { setCompanySource } from '~/utils/ApiClient';
import { parseRecord } from '~/utils/links';
import { AddressBookStore } from './AddressBookStore';
import { AddressStore } from './AddressStore';
import { ApprovalDetailStore } from './ApprovalDetailStore';
import { ApprovalStore } from './ApprovalStore';
import { AuthorityStore } from './AuthorityStore';
import { CallMaterialStore } from './CallMaterialStore';
import { CashSingInStore } from './CashSingInStore';
import { CheckWarehouseStore } from './CheckWarehouseStore';
import { CommentStore } from './CommentStore';
import { CommonStore } from './CommonStore';
import { ContactStore } from './ContactStore';
import { ContractStore } from './ContractStore';
import { CurrentProjectStore } from './CurrentProjectStore';
import { DataStore } from './DataStore';
import { DiaryStore } from './DiaryStore';
import { EnquiryStore } from './EnquiryStore';
import { HomeStore } from './HomeStore';
import { InquiryStore } from './InquiryStore';
import { InvoiceStore } from './InvoiceStore';
import { InWarehouseStore } from './InWarehouseStore';
import { LeasesStore } from './LeasesStore';
import { LocationStore } from './LocationStore';
import { MachineTeamStore } from './MachineTeamStore';
import { MainStore } from './MainStore';
import { MaterialApplyStore } from './MaterialApplyStore';
import { MaterialInfoStore } from './MaterialInfoStore';
import { MaterialSelectedStore } from './MaterialSelectedStore';
import { MaterialsBoardStore } from './MaterialsBoardStore';
import { MaterialsInquiryStore } from './MaterialsInquiryStore';
import { MyWaitingTaskStore } from './MyWaitingTaskStore';
import { NewApprovalStore } from './NewApprovalStore';
import { NoticeDetailStore } from './NoticeDetailStore';
import { NotificationStore } from './NotificationStore';
import { OrderStore } from './OrderStore';
import { OrganizationStore } from './OrganizationStore';
import { OutWarehouseStore } from './OutWarehouseStore';
import { PaymentPlanStore } from './PaymentPlanStore';
import { PaymentRequestStore } from './PaymentRequestStore';
import { PermissionManagerStore } from './PermissionManagerStore';
import { PermissionStore } from './PermissionStore';
import { PiecemealProcurementStore } from './PiecemealProcurementStore';
import { PiecemealStore } from './PiecemealStore';
import { PreviewStore } from './PreviewStore';
import { ProcurementPlanStore } from './ProcurementPlanStore';
import { ProcurementStore } from './ProcurementStore';
import { ProcurementWaitStore } from './ProcurementWaitStore';
import { ProjectManagerStore } from './ProjectManagerStore';
import { ProjectStore } from './ProjectStore';
import { PurchaseOrderStore } from './PurchaseOrderStore';
import { QuotationStore } from './QuotationStore';
import { ReceiveDocStore } from './ReceiveDocStore';
import { ReceivingMaterialStore } from './ReceivingMaterialStore';
import { SettlementManageStore } from './SettlementManageStore';
import { StockListStore } from './StockListStore';
import { SupplierStore } from './SupplierStore';
import { TagStore } from './TagStore';
import { WarehouseStore } from './WarehouseStore';
import { WorkBenchStore } from './WorkBenchStore';

/** The one store of the module: who works where, and every domain store. */
export class RootStore {
  @observable accessor projectId: string | undefined = '';
  @observable accessor companyId: string | undefined = '';
  /** Counts how often the person has changed to another project by hand. */
  @observable accessor switches = 0;
  identity: Identity = '';
  /** "personalProject" marks the personal-project workspace. */
  workType?: string;
  projectName?: string;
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
  redirect: (url: string, forceNative?: boolean, source?: { isFromOutside?: boolean }) => string = (url) => url;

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

  // Sorted by name.
  get addressBookStore() {
    return this.made(AddressBookStore);
  }

  get addressStore() {
    return this.made(AddressStore);
  }

  get approvalDetailStore() {
    return this.made(ApprovalDetailStore);
  }

  get approvalStore() {
    return this.made(ApprovalStore);
  }

  get authorityStore() {
    return this.made(AuthorityStore);
  }

  get callMaterialStore() {
    return this.made(CallMaterialStore);
  }

  get cashSingInStore() {
    return this.made(CashSingInStore);
  }

  get checkWarehouseStore() {
    return this.made(CheckWarehouseStore);
  }

  get commentStore() {
    return this.made(CommentStore);
  }

  get commonStore() {
    return this.made(CommonStore);
  }

  get contactStore() {
    return this.made(ContactStore);
  }

  get contractStore() {
    return this.made(ContractStore);
  }

  get dataStore() {
    return this.made(DataStore);
  }

  get diaryStore() {
    return this.made(DiaryStore);
  }

  get enquiryStore() {
    return this.made(EnquiryStore);
  }

  get homeStore() {
    return this.made(HomeStore);
  }

  get inquiryStore() {
    return this.made(InquiryStore);
  }

  get invoiceStore() {
    return this.made(InvoiceStore);
  }

  get inWarehouseStore() {
    return this.made(InWarehouseStore);
  }

  get leasesStore() {
    return this.made(LeasesStore);
  }

  get loading() {
    return this.made(LoadingStore);
  }

  get locationStore() {
    return this.made(LocationStore);
  }

  get machineTeamStore() {
    return this.made(MachineTeamStore);
  }

  get mainStore() {
    return this.made(MainStore);
  }

  get materialApplyStore() {
    return this.made(MaterialApplyStore);
  }

  get materialInfo() {
    return this.made(MaterialInfoStore);
  }

  get materialsBoardStore() {
    return this.made(MaterialsBoardStore);
  }

  get materialsInquiryStore() {
    return this.made(MaterialsInquiryStore);
  }

  get materialSelectedStore() {
    return this.made(MaterialSelectedStore);
  }

  get myWaitingTaskStore() {
    return this.made(MyWaitingTaskStore);
  }

  get noticeDetailStore() {
    return this.made(NoticeDetailStore);
  }

  get newApprovalStore() {
    return this.made(NewApprovalStore);
  }

  get notificationStore() {
    return this.made(NotificationStore);
  }

  get orderStore() {
    return this.made(OrderStore);
  }

  get organizationStore() {
    return this.made(OrganizationStore);
  }

  get outWarehouseStore() {
    return this.made(OutWarehouseStore);
  }

  get paymentPlanStore() {
    return this.made(PaymentPlanStore);
  }

  get paymentRequestStore() {
    return this.made(PaymentRequestStore);
  }

  get permissionManagerStore() {
    return this.made(PermissionManagerStore);
  }

  get permissionStore() {
    return this.made(PermissionStore);
  }

  get piecemealProcurementStore() {
    return this.made(PiecemealProcurementStore);
  }

  get piecemealStore() {
    return this.made(PiecemealStore);
  }

  get previewStore() {
    return this.made(PreviewStore);
  }

  get procurement() {
    return this.made(ProcurementStore);
  }

  get procurementPlanStore() {
    return this.made(ProcurementPlanStore);
  }

  get procurementStore() {
    return this.made(PurchaseOrderStore);
  }

  get procurementWaitStore() {
    return this.made(ProcurementWaitStore);
  }

  get project() {
    return this.made(CurrentProjectStore);
  }

  get projectManagerStore() {
    return this.made(ProjectManagerStore);
  }

  get projectStore() {
    return this.made(ProjectStore);
  }

  get quotationStore() {
    return this.made(QuotationStore);
  }

  get receiveDocStore() {
    return this.made(ReceiveDocStore);
  }

  get receivingMaterialStore() {
    return this.made(ReceivingMaterialStore);
  }

  get settlementManageStore() {
    return this.made(SettlementManageStore);
  }

  get stockListStore() {
    return this.made(StockListStore);
  }

  get supplier() {
    return this.made(SupplierStore);
  }

  get tagStore() {
    return this.made(TagStore);
  }

  get warehouseStore() {
    return this.made(WarehouseStore);
  }

  get workBenchStore() {
    return this.made(WorkBenchStore);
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
    if ('projectId' in chosen && chosen.projectId !== this.projectId) this.switches += 1;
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

  setProjectName(name: string | undefined) {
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
    const company = await host.getCompanyInfo();
    this.companyName = company.name || company.companyName;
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
