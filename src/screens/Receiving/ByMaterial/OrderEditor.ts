import equal from 'fast-deep-equal';
import { action, observableRef } from 'mobx';
import { cleanFigure } from '~/screens/Receiving/shared/checks';
import { onlyIdOf } from '~/screens/Receiving/shared/receiptLines';
import {
  ApprovalStatus,
  type ReceivedSupplier,
  type ReceivingOrderItem,
  type ReceivingOrderRecord,
  SourceType,
} from '~/services/Receiving/receiving';
import type { RootStore } from '~/stores/RootStore';
import { alert, Cancelled, Toast } from '~/utils/feedback';
import { withPhotos } from './rules';

/** The receiving order that one screen edits, and what is sent of it. */
export class OrderEditor {
  @observableRef accessor supplier: ReceivedSupplier;
  @observableRef accessor selectMaterials: readonly ReceivingOrderItem[];
  /** The document photos. */
  @observableRef accessor uploadedImages: readonly string[];
  /** Empty until the service knows the order. */
  id: string;
  readonly sourceType: number;
  /** Something has been entered that the service doesn't have. */
  isChanged = false;

  constructor(
    private readonly root: RootStore,
    readonly opened: ReceivingOrderRecord,
    private readonly onStored?: () => unknown,
  ) {
    this.id = opened.id ?? '';
    this.sourceType = opened.receiptType === SourceType.SUPPLIER ? SourceType.SUPPLIER : SourceType.MATERIAL;
    this.supplier = { supplierId: opened.supplierId, supplierName: opened.supplierName };
    this.selectMaterials = opened.receiptItemInfoList ?? [];
    this.uploadedImages = opened.imageList ?? [];
  }

  @action setSupplier({ supplierId, supplierName }: ReceivedSupplier) {
    this.supplier = { supplierId, supplierName };
    this.isChanged = true;
  }

  @action setMaterials(items: readonly ReceivingOrderItem[]) {
    this.selectMaterials = items;
    this.isChanged = true;
  }

  @action setImages(images: readonly string[]) {
    this.uploadedImages = images;
    this.isChanged = true;
  }

  add = (material: ReceivingOrderItem) => {
    if (this.selectMaterials.some(({ id }) => id === material.id)) alert('该材料已经选择');
    else this.setMaterials([...this.selectMaterials, material]);
  };

  /** Changes a material as it is by now: an upload ends long after the tap. */
  change = (item: ReceivingOrderItem, edit: (now: ReceivingOrderItem) => ReceivingOrderItem) =>
    this.setMaterials(this.selectMaterials.map((one) => (onlyIdOf(one) === onlyIdOf(item) ? edit(one) : one)));

  /** The service has deleted it, so this leaves nothing to save. */
  @action private drop(item: ReceivingOrderItem) {
    this.selectMaterials = this.selectMaterials.filter((one) => onlyIdOf(one) !== onlyIdOf(item));
  }

  toRecord(): ReceivingOrderRecord {
    return {
      id: this.id,
      receiptType: this.sourceType,
      itemInfoList: this.selectMaterials.map((item) => ({
        ...withPhotos(item, {}),
        category: item.category ?? [],
        receiptCount: cleanFigure(item.receiptCount),
      })),
      ...this.supplier,
      signer: this.root.orgName,
      signerId: this.root.userId,
      imageList: this.uploadedImages,
      projectId: this.opened.projectId,
      projectName: this.opened.projectName,
    };
  }

  private get content() {
    return [this.supplier, this.selectMaterials, this.uploadedImages];
  }

  async save() {
    const store = this.root.receivingMaterialStore;
    const saved = this.content;
    if (this.id) await store.updateReceivingOrder(this.toRecord());
    else {
      this.id = (await store.saveReceivingOrder({ ...this.toRecord(), id: undefined })) ?? '';
      if (!this.id) {
        Toast.show('保存失败，请重试');
        throw new Cancelled();
      }
    }
    // A photo may have come while it was being sent.
    this.isChanged = !equal(saved, this.content);
    this.onStored?.();
  }

  async commitApproval(item: ReceivingOrderItem) {
    await this.save();
    const receiptCount = cleanFigure(item.receiptCount);
    await this.root.receivingMaterialStore.submitMaterialToApproval({
      receiptId: this.id,
      materialId: item.id,
      receiptCount,
    });
    const { isChanged } = this;
    this.change(item, (now) => ({ ...now, approvalStatus: ApprovalStatus.BEGIN }));
    this.isChanged = isChanged;
  }

  async deleteMaterial(item: ReceivingOrderItem) {
    if (!this.id) await this.save();
    await this.root.receivingMaterialStore.deleteMaterial({ receiptId: this.id, materialId: item.id });
    this.drop(item);
    this.onStored?.();
  }
}
