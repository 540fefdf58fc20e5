import type { MaterialTableColumn } from '~/screens/Material/shared/columns';

const figure = { type: 'singleInput', required: true, width: 110 };
const numeric = { keyboardType: 'numeric', placeholder: '请输入' };

/** What is filled in for each material that is bought piecemeal or called. */
export const pricedColumns: MaterialTableColumn[] = [
  { ...figure, label: '数量', dataIndex: 'calledCount', comConfig: numeric },
  { ...figure, label: '单价(元)', dataIndex: 'price', comConfig: { ...numeric, unit: '元', isActualPrice: true } },
  { label: '品牌', dataIndex: 'brand', type: 'singleInput', width: 90, comConfig: { placeholder: '请输入' } },
  { label: '材料照片', dataIndex: 'images', type: 'imagePicker', width: 90, comConfig: { imageSize: 75 } },
];
