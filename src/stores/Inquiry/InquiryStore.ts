import { BaseStore } from '~/framework/BaseStore';
import { floatLoading } from '~/framework/loading';
import {
  getConfirmCategorys,
  getConfirmMaterials,
  getInquiryDetail,
  getInquiryList,
  getNoCategoryMaterials,
  getSelectCategorys,
  type InquiryMaterial,
  type MaterialMove,
  postMaterialInfo,
  subMaterialCategory,
  updateInquiry,
} from '~/services/Inquiry/categoryInquiry';

type InProject = { projectId?: string };
type BySubject = InProject & { inquirySubjectId: string };

/** A project's materials by the categories in which they are put out for inquiry. */
export class InquiryStore extends BaseStore {
  @floatLoading
  async fetchInquiryList(params?: InProject) {
    return (await getInquiryList(await this.inProject(params))) ?? [];
  }

  @floatLoading
  async fetchInquiryDetail(params: BySubject) {
    return (await getInquiryDetail(await this.inProject(params))) ?? [];
  }

  @floatLoading
  async fetchConfirmCategory(params?: InProject) {
    return (await getConfirmCategorys(await this.inProject(params))) ?? [];
  }

  @floatLoading
  async fetchConfirmMaterials(params: BySubject) {
    return (await getConfirmMaterials(await this.inProject(params))) ?? [];
  }

  @floatLoading
  async fetchNoCategoryMaterials(params?: InProject) {
    return (await getNoCategoryMaterials(await this.inProject(params))) ?? [];
  }

  @floatLoading
  async fetchChangeSingleMaterial(material: InProject & InquiryMaterial & { inquirySubjectName?: string | null }) {
    return postMaterialInfo(await this.inProject(material));
  }

  /** Sets the status of all materials of a category. */
  @floatLoading
  async fetchInquiryMaterial(params: BySubject & { inquiryStatus: number }) {
    return updateInquiry(await this.inProject(params));
  }

  /** Moves materials into a category. */
  @floatLoading
  async fetchInquiryCategorys(move: MaterialMove) {
    await subMaterialCategory(await this.inProject(move));
    this.root.tagStore.tag('InquirySubjectsTag');
  }

  @floatLoading
  async fetchSelectCategorys(params?: object) {
    return (await getSelectCategorys({ ...params, parentId: 0 })) ?? [];
  }
}
