import type { FormProject } from '~/components/hooks/useFormProject';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { InquiryMaterial } from '~/services/Inquiry/categoryInquiry';
import { lightOptions } from '~/theme/headers';

export interface InquiryRouteParams {
  InquiryPurchase: undefined;
  /** `type` is the tab it was opened from: 1 待询价, 2 已询价, 3 不可询价. */
  InquiryDetail: FormProject & { inquirySubjectId: string; type: number };
  /** Starts with the first category unless one is given. */
  InquiryMaterialConfirm: FormProject & { inquirySubjectId?: string };
  /** `onRefresh` is called after a material was moved. */
  NoCategoryMaterial: FormProject & { onRefresh?: () => unknown };
  /** `isLast`: no other material is without a category. */
  CategorySelect: FormProject & { material: InquiryMaterial; isLast?: boolean; onRefresh?: () => unknown };
}

export const inquiryRoutes: Routes<InquiryRouteParams> = {
  InquiryPurchase: route(() => import('./InquiryPurchase'), {
    path: 'inquiry/purchase',
    options: lightOptions('询价采购', {}, true),
  }),
  InquiryDetail: route(() => import('./InquiryDetail'), { options: lightOptions('材料详情') }),
  InquiryMaterialConfirm: route(() => import('./InquiryMaterialConfirm'), {
    path: 'inquiry/confirm',
    options: lightOptions('确认材料'),
  }),
  NoCategoryMaterial: route(() => import('./NoCategoryMaterial'), { options: lightOptions('未分类材料') }),
  CategorySelect: route(() => import('./CategorySelect'), { options: lightOptions('分类材料') }),
};
