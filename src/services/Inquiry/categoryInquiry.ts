import { post } from '~/utils/ApiClient';

type Figure = number | string | null;
type List<Row> = readonly Row[] | null;

interface InProject {
  projectId?: string;
}

export interface InquirySubject {
  inquirySubjectId: string;
  inquirySubjectName?: string | null;
  /** How many materials it holds. */
  countSize?: number | null;
}

export interface InquirySubjectGroup {
  /** 3 待询价, 4 已询价, 1 不可询价. */
  type?: number | null;
  listVO?: List<InquirySubject>;
}

export interface InquiryMaterial {
  supplierMaterial: string;
  name?: string | null;
  specificationType?: string | null;
  unit?: string | null;
  inquiryConsumption?: Figure;
  remarks?: string | null;
  /** 1 and 2 wait to be confirmed, 3 and 4 are confirmed. */
  inquiryStatus?: number | null;
}

export interface InquiryCategoryNode {
  id: string;
  title?: string | null;
  /** Goes back as `number` when materials are moved here. */
  description?: string | null;
  child?: List<InquiryCategoryNode>;
  /** Kept on the device. */
  isOpen?: boolean;
  parentItem?: InquiryCategoryNode;
}

type BySubject = InProject & { inquirySubjectId: string };

export interface MaterialMove extends BySubject {
  supplierMaterialList: readonly string[];
  inquirySubjectName?: string | null;
  number?: string | null;
}

export const getInquiryList = (params: InProject) =>
  post<List<InquirySubjectGroup>>('/contract/material/machine/inquiry/subject/list/v2', params);
export const getInquiryDetail = (params: BySubject) =>
  post<List<InquiryMaterial>>('/contract/material/machine/list/v3', params);
export const getConfirmCategorys = (params: InProject) =>
  post<List<InquirySubject>>('/contract/material/machine/inquiry/subject/list/v1', params);
export const getConfirmMaterials = getInquiryDetail;
export const getNoCategoryMaterials = (params: InProject) =>
  post<List<InquiryMaterial>>('/contract/material/machine/inquiry/list/v1', params);
export const getSelectCategorys = (params: { parentId: number | string }) =>
  post<List<InquiryCategoryNode>>('/category/tree/v1', params);
export const subMaterialCategory = (move: MaterialMove) => post('/contract/material/machine/batch/move/v4', move);
export const postMaterialInfo = (material: InProject & InquiryMaterial & { inquirySubjectName?: string | null }) =>
  post('/contract/material/machine/inquiry/update/v1', material);
export const updateInquiry = (params: BySubject & { inquiryStatus: number }) =>
  post('/contract/material/machine/inquiry/update/status/v1', params);
