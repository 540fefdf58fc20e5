import { action, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, setPageLoading } from '~/framework/loading';
import {
  getConfirmCategorys,
  getConfirmMaterials,
  getInquiryDetail,
  getInquiryList,
  getNoCategoryMaterials,
  getSelectCategorys,
  type InquiryCategoryNode,
  type InquiryMaterial,
  type InquirySubject,
  type MaterialMove,
  postMaterialInfo,
  subMaterialCategory,
  updateInquiry,
} from '~/services/enquiry';

type InProject = { projectId?: string };
type BySubject = InProject & { inquirySubjectId: string };
type Tree = readonly InquiryCategoryNode[];

/** A project's materials by the categories in which they are put out for inquiry. */
export class InquiryStore extends BaseStore {
  @observableRef accessor confirmCategory: readonly InquirySubject[] = [];
  @observableRef accessor noCategoryMaterials: readonly InquiryMaterial[] = [];
  @observableRef accessor noCategoryLoading: LoadingFlag;
  @observableRef accessor selectCategorys: Tree = [];
  @observableRef accessor searchCategorys: Tree = [];

  @floatLoading
  async fetchInquiryList(params?: InProject) {
    return (await getInquiryList(await this.inProject(params))) ?? [];
  }

  @floatLoading
  async fetchInquiryDetail(params: BySubject) {
    return (await getInquiryDetail(await this.inProject(params))) ?? [];
  }

  @floatLoading
  fetchConfirmCategory(params?: InProject) {
    this.keep({ confirmCategory: [], noCategoryMaterials: [] });
    return this.keepNewest('confirmCategory', this.inProject(params).then(getConfirmCategorys), []);
  }

  @floatLoading
  async fetchConfirmMaterials(params: BySubject) {
    return (await getConfirmMaterials(await this.inProject(params))) ?? [];
  }

  @floatLoading
  fetchNoCategoryMaterials(params?: InProject) {
    const load = this.keepNewest('noCategoryMaterials', this.inProject(params).then(getNoCategoryMaterials), []);
    setPageLoading(this, 'noCategoryLoading', load);
    return load;
  }

  @floatLoading
  async fetchChangeSingleMaterial(material: InquiryMaterial & { inquirySubjectName?: string | null }) {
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
  fetchSelectCategorys(params?: object) {
    return this.keepNewest('selectCategorys', getSelectCategorys({ ...params, parentId: 0 }), []);
  }

  /** Opens or closes a group as it is drawn, with its chain of `parentItem`. */
  @action changeSelectCategorys(node: InquiryCategoryNode, searchText?: string) {
    this.selectCategorys = toggled(this.selectCategorys, pathOf(node));
    if (searchText) this.searchCategoryString(searchText);
  }

  @action searchCategoryString(text: string) {
    this.searchCategorys = matching(this.selectCategorys, text);
  }
}

const pathOf = ({ id, parentItem }: InquiryCategoryNode): string[] => [...(parentItem ? pathOf(parentItem) : []), id];

/** Flips the end of the path. The way there opens; everything beside the way, and right below its end, closes. */
const toggled = (tree: Tree, [id, ...below]: readonly string[]): Tree =>
  tree.map((node) =>
    node.id === id
      ? { ...node, isOpen: below.length > 0 || !node.isOpen, child: toggled(node.child ?? [], below) }
      : { ...node, isOpen: false },
  );

/** The nodes whose title holds the text, whole, and the branches that lead to them. */
const matching = (tree: Tree, text: string): Tree =>
  tree.flatMap((node) => {
    if ((node.title ?? '').includes(text)) return node;
    const child = matching(node.child ?? [], text);
    return child.length ? { ...node, child } : [];
  });
