import type { MaterialTableColumn } from '~/screens/Material/shared/columns';
import { MaterialBusinessType, type MaterialRow } from '~/services/Material/material';
import { file } from '../service/data/files';
import { materials } from '../service/data/materials';
import type { FormSample } from './formSamples';

const numeric = { keyboardType: 'numeric', placeholder: '请输入' };
const pictures = { imageSize: 75 };

/** A few materials of the library with what was filled in. */
const fill = (...rows: MaterialRow[]) => rows.map((row, index) => ({ ...materials[index], ...row }));

const callColumns: MaterialTableColumn[] = [
  {
    label: '叫料数量',
    dataIndex: 'calledCount',
    type: 'numberInput',
    required: true,
    width: 110,
    comConfig: {
      ...numeric,
      compareShowHint: true,
      hasLow: false,
      compareList: [
        { title: '超预算:', key: 'remainingBudgetCount', type: 'super', hasLow: false },
        { title: '超合同:', key: 'remainingContractCount', type: 'super', hasLow: false },
      ],
    },
  },
  {
    label: '单价(元)',
    dataIndex: 'price',
    type: 'numberInput',
    width: 110,
    comConfig: { ...numeric, isPrice: true, compareList: [{ title: '比预算:', key: 'actualPrice' }] },
  },
  { label: '小计', dataIndex: 'subtotal', type: 'singleInput', width: 90, comConfig: { editable: false } },
  { label: '进场日期', dataIndex: 'approachDate', type: 'selectDate', width: 100, required: true },
  { label: '品牌', dataIndex: 'brand', type: 'singleInput', comConfig: { placeholder: '请输入' } },
  { label: '图样', dataIndex: 'images', type: 'imagePicker', width: 90, comConfig: pictures },
  { label: '备注', dataIndex: 'remark', type: 'textarea', width: 130 },
];

const receiptColumns: MaterialTableColumn[] = [
  {
    label: '数量',
    dataIndex: 'receiptCount',
    type: 'singleInput',
    required: true,
    width: 100,
    comConfig: { ...numeric, calledCount: true, isSurplusCount: true },
  },
  {
    label: '单价(元)',
    dataIndex: 'price',
    type: 'singleInput',
    required: true,
    width: 100,
    comConfig: { ...numeric, unit: '元', isActualPrice: true },
  },
  { label: '科目', dataIndex: 'subjectName', type: 'selectSubject', required: true, width: 114 },
  { label: '明细', dataIndex: 'receiptCountDetails', type: 'countDetail' },
  { label: '进场日期', dataIndex: 'arrivalDate', type: 'selectDate' },
  { label: '品牌', dataIndex: 'brand', type: 'singleInput', width: 68, comConfig: { placeholder: '请输入' } },
  { label: '材料照片', dataIndex: 'images', type: 'imagePicker', width: 83, comConfig: pictures },
  { label: '备注', dataIndex: 'remark', type: 'textarea', width: 200, comConfig: { maxNum: 200 } },
];

const stockColumns: MaterialTableColumn[] = [
  {
    label: '出库数量',
    dataIndex: 'outCount',
    type: 'singleInput',
    required: true,
    width: 100,
    comConfig: { ...numeric, isSurplusCount: true },
  },
  {
    label: '单价',
    dataIndex: 'price',
    type: 'singleInput',
    width: 100,
    comConfig: { ...numeric, unit: '元', isSurplusCount: true },
  },
  { label: '金额', dataIndex: 'amount', width: 90 },
  {
    label: '备注',
    dataIndex: 'remark',
    type: 'textarea',
    width: 130,
    comConfig: { placeholder: '请输入', maxNum: 20, hasBorder: true },
  },
  { label: '是否归还', dataIndex: 'isReturn', type: 'radioButton', width: 120 },
];

export const materialSamples: Record<string, FormSample> = {
  tableMaterialForm: {
    label: '材料明细',
    comConfig: {
      placeholder: '请选择材料',
      columns: callColumns,
      businessType: MaterialBusinessType.CALL_MATERIAL_BUSINESS,
      isSupplier: true,
      materialOrigins: { isShowAdd: false, supplierId: 's1', tabKeys: ['order', 'newContract', 'subject'] },
      hasSettingDate: true,
      hasTotal: true,
      hasSideBorder: false,
    },
    value: fill(
      { calledCount: 40, price: 3860, subtotal: '154400.0000', approachDate: '2026-01-15', brand: '沙钢' },
      { calledCount: '20.5', price: '470', subtotal: '9635.0000', images: [file('二层钢筋绑扎.jpg')] },
      { remark: '三号楼东侧脚手架搭设完成后再进场' },
    ),
    readOnly: { isDetail: true },
  },
  selectMaterialForm: {
    label: '材料种类',
    comConfig: { placeholder: '请选择材料', businessType: MaterialBusinessType.PURCHASE_BUSINESS, projectId: 'p1' },
    value: fill(
      { consumption: 40, price: 3860, totalPrice: 154400, needDate: '2026-01-15', images: [file('二层钢筋绑扎.jpg')] },
      { consumption: 1200, price: 460.5, totalPrice: 552600 },
      { consumption: '8', remarks: '三号楼东侧脚手架搭设完成后再进场' },
    ),
    readOnly: { isEdit: false },
  },
  selectMaterial: {
    label: '添加材料并填写采购数量及单价',
    comConfig: {
      placeholder: '请选择材料',
      columns: receiptColumns,
      materialOrigins: { isShowAdd: true, tabKeys: ['common', 'contract', 'history', 'budget'], projectId: 'p1' },
      isShowData: true,
      hasSettingSubject: true,
      hasSideBorder: false,
    },
    value: fill(
      {
        tempId: 1,
        calledCount: 40,
        receiptCount: '52.5',
        price: '3900',
        subjectId: 'cg1',
        subjectName: '主体材料',
        subjectNextId: 'cg1-1',
        subjectNextName: '钢材',
        receiptCountDetails: [
          { count: '30', sequence: 1 },
          { count: '22.5', sequence: 2 },
        ],
      },
      { tempId: 2, brand: '海盛', arrivalDate: '2026-01-15', images: [file('二层钢筋绑扎.jpg'), file('模板支撑.jpg')] },
    ),
    readOnly: { isDetail: true },
  },
  selectStockMaterial: {
    label: '材料明细',
    comConfig: {
      placeholder: '请选择材料',
      columns: stockColumns,
      stockOutType: 1,
      onSelect: () => {},
    },
    value: fill(
      { outCount: 12, price: 3860, amount: 46320, isReturn: 0 },
      { outCount: '3.5', price: '470', isReturn: 1, remark: '三号楼东侧' },
    ),
  },
};
