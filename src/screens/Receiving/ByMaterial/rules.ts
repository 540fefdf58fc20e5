import { judgeOverReceipt } from '~/screens/Receiving/shared/overReceipt';
import {
  ApprovalStatus,
  type ReceiptPhoto,
  type ReceivingOrderItem,
  type ReceivingOrderRecord,
  ReceivingOrderStatus,
  type ReceivingSetting,
} from '~/services/Receiving/receiving';
import { brightBlueColor } from '~/theme/colors';
import { CompareNum } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { isEmpty } from '~/utils/objects';

type Looks = Record<number, { text: string; color: string } | undefined>;

export const orderStatuses: Looks = {
  [ReceivingOrderStatus.UNCOMMITTED]: { text: '未提交', color: '#F8C70F' },
  [ReceivingOrderStatus.COMMITTED]: { text: '已提交', color: brightBlueColor },
  [ReceivingOrderStatus.DISCARD]: { text: '已废弃', color: '#A0A0A0' },
};

export const approvalStatuses: Looks = {
  [ApprovalStatus.BEGIN]: { text: '审批中', color: '#F8C70F' },
  [ApprovalStatus.FAILURE]: { text: '审批不通过', color: '#E90D0D' },
  [ApprovalStatus.SUCCEED]: { text: '审批通过', color: '#A0D968' },
};

export const MOST_PHOTOS = 10;
const FREE = 5;

/** What is being approved, or has been, stays as it is. */
export const isLocked = ({ approvalStatus }: ReceivingOrderItem) =>
  approvalStatus === ApprovalStatus.BEGIN || approvalStatus === ApprovalStatus.SUCCEED;

const isFree = ({ receiptImageType }: ReceiptPhoto) => receiptImageType === FREE;

/** Those of the types that the project asks for. */
export const typedPhotos = ({ imageList }: ReceivingOrderItem) =>
  (imageList ?? []).filter((photo) => photo?.receiptImageType && !isFree(photo));

export const freePhotos = ({ imageList }: ReceivingOrderItem) => imageList?.find(isFree)?.imageUrls ?? [];

export const withPhotos = (
  item: ReceivingOrderItem,
  { typed = typedPhotos(item), free = freePhotos(item) },
): ReceivingOrderItem => ({ ...item, imageList: [...typed, { receiptImageType: FREE, imageUrls: free }] });

export const lacksPhotos = (item: ReceivingOrderItem, setting: ReceivingSetting) =>
  typedPhotos(item).length < (setting.receiptImageSettingList?.length ?? 0);

/** What stands beside the quantity. */
export function quantityNote(item: ReceivingOrderItem, setting: ReceivingSetting) {
  const { receiptCount, residueCount } = item;
  const unit = item.unit ?? '';
  const { isOver, exceedsMaximum } = judgeOverReceipt(item, setting.approveSettingList);
  if (exceedsMaximum) return '超出最大可收数量';
  if (isOver) return `超出可收料数量${formatNumber(CompareNum(receiptCount, residueCount), '0.00')}${unit}`;
  return isEmpty(residueCount) ? undefined : `最大可签收数量${residueCount}${unit}`;
}

function faultOfItem(item: ReceivingOrderItem, setting: ReceivingSetting) {
  if (isEmpty(item.receiptCount)) return '请先填写收料数量';
  if (lacksPhotos(item, setting)) return '请先上传规定照片';
  if (typedPhotos(item).length + freePhotos(item).length > MOST_PHOTOS) return '单个材料最多上传10张照片';
  if (!setting.needApprove) return undefined;
  const { exceedsMaximum, needsApproval } = judgeOverReceipt(item, setting.approveSettingList);
  if (exceedsMaximum) return '超出最大可收数量';
  const isUnapproved = item.approvalStatus ? item.approvalStatus !== ApprovalStatus.SUCCEED : needsApproval;
  return isUnapproved ? '超收材料审批通过后才可提交' : undefined;
}

/** The first thing that keeps an order from being submitted. */
export function faultOfOrder(
  { supplierName, itemInfoList, imageList }: ReceivingOrderRecord,
  setting: ReceivingSetting,
) {
  if (!supplierName) return '请先选择供应商';
  if (!itemInfoList?.length) return '请先选择签收材料';
  const fault = itemInfoList.map((item) => faultOfItem(item, setting)).find(Boolean);
  return fault ?? (setting.needReceiptImage && !imageList?.length ? '请先上传单据照片' : undefined);
}
