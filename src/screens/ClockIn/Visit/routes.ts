import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { VisitCompany } from '~/services/ClockIn/visit';
import { type HeaderProps, lightOptions } from '~/theme/headers';
import type { VisitDraftStatus } from './VisitDraftStatus';

interface NewVisit {
  status: VisitDraftStatus.NEW;
  /** Of the entry photo; the person may have left the camera without one. */
  newUploadedImages?: readonly string[];
  /** When it was taken, in milliseconds. */
  beginTime?: number;
  onRefresh?: () => unknown;
}

interface SavedVisit {
  status: VisitDraftStatus.EDIT;
  id: string;
  onRefresh?: () => unknown;
}

/** `userName` is the whole title. */
interface Titled {
  id: string;
  userName?: string;
}

export interface VisitRouteParams {
  VisitDraftListScreen: undefined;
  /** The form of a visit. */
  VisitDraft: NewVisit | SavedVisit;
  VisitCompanyList: { onSelect: (company: VisitCompany) => void };
  PeopleListScreen: { items?: readonly { avatar?: string | null; orgName?: string | null }[] };
  SalesDailyScreen: undefined;
  /** The days of the salesperson with this `userId`. */
  MarketDailyList: Titled;
  MarketDailyDetail: Titled;
}

const titled = (fallback: string) => (props: HeaderProps<{ userName?: string }>) =>
  lightOptions(props.route.params.userName || fallback)(props);

export const visitRoutes: Routes<VisitRouteParams> = {
  VisitDraftListScreen: route(() => import('./VisitDraftListScreen'), {
    path: 'visit/drafts',
    options: lightOptions('拜访记录'),
  }),
  VisitDraft: route(() => import('./VisitDraft'), { options: lightOptions('拜访记录') }),
  VisitCompanyList: route(() => import('./VisitCompanyList'), { options: { headerShown: false } }),
  PeopleListScreen: route(() => import('./PeopleListScreen'), { options: lightOptions('同行人') }),
  SalesDailyScreen: route(() => import('./SalesDailyScreen'), {
    path: 'visit/salesDaily',
    options: lightOptions('销售人员'),
  }),
  MarketDailyList: route(() => import('./MarketDailyList'), { options: titled('销售日报') }),
  MarketDailyDetail: route(() => import('./MarketDailyDetail'), { options: titled('拜访记录') }),
};
