import type { FieldValue, FormFieldSchema } from '~/components/form/types';
import { file } from '../service/data/files';
import { expenseSamples } from './expenseSamples';
import { materialSamples } from './materialSamples';

export interface FormSample extends Pick<FormFieldSchema, 'label' | 'comConfig' | 'children' | 'comType'> {
  /** What the filled field holds. */
  value?: FieldValue;
  /** Of a field whose rows have names of their own: it fills a form alone. */
  name?: string;
  /** The settings with which the field is only read, if it has any. */
  readOnly?: FormFieldSchema['comConfig'];
}

const contact: FormFieldSchema[] = [
  { dataKey: 'name', label: '联系人', required: true, comConfig: { placeholder: '请输入联系人' } },
  { dataKey: 'phone', label: '联系电话', comConfig: { placeholder: '请输入联系电话', isNum: true, maxLength: 11 } },
];

const leaseTypes = [
  { label: '整机租赁', value: 1 },
  { label: '按台班结算的起重机械租赁', value: 2 },
  { label: '周转材料租赁', value: 3 },
];
const yesNo = [
  { label: '是', value: 1 },
  { label: '否', value: 0 },
];

const photos: FormSample = {
  label: '现场照片',
  comConfig: { placeholder: '请上传现场照片', imageSize: 75 },
  value: ['二层钢筋绑扎.jpg', '模板支撑.jpg', '缺失的照片.jpg', '塔吊基础.png', '材料进场.jpg'].map(file),
  readOnly: { preview: true },
};

/** One sample for each key of `FieldTypeRegistry`; the page of form fields draws its states from it. */
export const formSamples: Record<string, FormSample> = {
  default: { label: '材料名称', comConfig: { placeholder: '请输入材料名称' }, value: 'HRB400E 螺纹钢' },
  singleInput: {
    label: '数量',
    comConfig: { placeholder: '请输入数量', isNumDot: true, keyboardType: 'numeric', unit: '吨' },
    value: '12.5',
    readOnly: { editable: false },
  },
  numberInput: { label: '借用天数', comConfig: { placeholder: '请输入借用天数', unit: '天' }, value: 12 },
  moneyInput: { label: '申请金额', comConfig: { placeholder: '请输入申请金额', unit: '元' }, value: 1284500.5 },
  textarea: {
    label: '备注',
    comConfig: { placeholder: '请输入备注', maxNum: 200, hasBorder: true },
    value: '三号楼东侧脚手架搭设完成后再进场，材料堆放在北门料场。',
    readOnly: { editable: false },
  },
  select: { label: '租赁类型', comConfig: { options: leaseTypes, placeholder: '请选择租赁类型' }, value: 2 },
  checkbox: { label: '适用范围', comConfig: { options: leaseTypes, placeholder: '请选择' }, value: [1, 2] },
  radio: { label: '租赁类型', comConfig: { options: leaseTypes, placeholder: '请选择租赁类型' }, value: 1 },
  radioButton: { label: '是否含税', comConfig: { options: yesNo, placeholder: '请选择是否含税' }, value: 0 },
  datePicker: { label: '进场时间', comConfig: { placeholder: '请选择进场时间' }, value: '2026-01-12 18:30' },
  makeUpDatePicker: { label: '补卡时间', comConfig: { placeholder: '请选择补卡时间' }, value: '2026-01-12 08:00' },
  selectDate: { label: '签订日期', comConfig: { placeholder: '请选择签订日期' }, value: '2026-01-12' },
  selectTime: { label: '上班时间', comConfig: { placeholder: '请选择上班时间' }, value: '08:05' },
  singleText: { label: '项目经理', value: '张建国' },
  singleDetailText: {
    label: '项目地址',
    value: '杭州市余杭区文一西路与荆长大道交叉口东北角，未来科技城二期人才公寓北门',
  },
  personSelect: {
    label: '参与人员',
    comConfig: { placeholder: '请选择参与人员' },
    value: [
      { userId: 'u2', userName: '林晓燕', orgName: '林晓燕' },
      { userId: 'u8', userName: '买买提·阿不都热合曼', orgName: '买买提·阿不都热合曼' },
    ],
  },
  selectProject: {
    label: '所属项目',
    comConfig: { placeholder: '请选择项目' },
    value: { id: 'p3', projectId: 'p3', projectName: '钱塘江综合交通枢纽配套市政道路及地下综合管廊工程（二标段）' },
  },
  selectContract: {
    label: '关联合同',
    comConfig: { placeholder: '请选择合同' },
    value: { id: 'ct1', contractName: '螺纹钢采购合同' },
  },
  selectAddress: {
    label: '收货地址',
    comConfig: { placeholder: '请选择地区' },
    value: {
      provinceCode: '330000',
      provinceName: '浙江省',
      cityCode: '330100',
      cityName: '杭州市',
      areaCode: '330106',
      areaName: '西湖区',
      street: '古墩路 588 号北门',
    },
  },
  journeySelect: { label: '行程', value: '往返' },
  vehicleSelect: { label: '交通工具', value: '轮船' },
  selectSupplier: {
    label: '供应商',
    comConfig: { route: 'FormGallery', placeholder: '请选择供应商' },
    value: { supplierId: 's3', supplierName: '杭州余杭区良渚街道顺达建筑材料经营部（个体工商户）' },
    readOnly: { noChange: true },
  },
  supplierInput: {
    label: '供应商',
    comConfig: { placeholder: '请选择供应商' },
    value: { supplierId: 's1', supplierName: '杭州恒固钢材有限公司' },
  },
  fileUpload: {
    label: '附件',
    comConfig: { placeholder: '请上传附件' },
    value: [
      file('二层钢筋绑扎.jpg'),
      file('缺失的照片.jpg'),
      file('劳务分包合同.pdf'),
      file('滨江区江南大道五百八十八号地块二期主体结构验收记录（含监理签字页）.docx'),
    ],
    readOnly: { preview: true },
  },
  pictureUpload: photos,
  imagePicker: { ...photos, comConfig: { ...photos.comConfig, isNew: true, max: 5 } },
  card: { label: '联系方式', children: contact },
  suiteCard: {
    label: '收货人',
    children: contact,
    comConfig: { deletable: true },
    value: { name: '张建国', phone: '13857101234' },
  },
  cardArray: {
    label: '联系人',
    children: contact,
    comConfig: { actionName: '增加联系人' },
    value: [{ name: '张建国', phone: '13857101234' }, { name: '李红' }],
  },
  certificateSuite: { label: '证件占用' },
  ...expenseSamples,
  ...materialSamples,
  rangePicker: {
    label: '请假时间',
    comConfig: { unitType: 1, isCalculate: true, totalTitle: '请假天数', placeholder: '请选择' },
    value: { startTime: '2024-05-10 下午', endTime: '2024-05-12 上午', duration: 2 },
  },
};
