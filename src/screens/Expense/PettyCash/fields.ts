import CheckListRow from '~/components/form/fields/CheckListRow';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { isMissing, isPositive } from '~/utils/amounts';

const typed = { noBorder: false, placeholder: '请输入' };
const figure = { ...typed, keyboardType: 'numeric', isNumDot: true };
const paragraph = { ...typed, numberOfLines: 2 };

const needed = (dataKey: string, label: string, comConfig: FormValues, type?: string): FormFieldSchema => ({
  dataKey,
  label,
  type,
  required: true,
  comConfig,
});

export const applicationFields = (onAccountChange: (bankCardNo: string) => void): FormFieldSchema[] => [
  needed('title', '申请标题', paragraph, 'textarea'),
  needed('purpose', '备用金用途', paragraph, 'textarea'),
  {
    ...needed('amount', '申请金额(元)', figure),
    config: {
      rules: [
        {
          async validator(_, amount) {
            if (!isMissing(amount) && !isPositive(amount)) throw new Error('申请金额必须大于0');
          },
        },
      ],
    },
  },
  { dataKey: 'bankCardNo', label: '收款账号', comConfig: { ...typed, onChange: onAccountChange } },
  { dataKey: 'bank', label: '开户银行', comConfig: typed },
  { dataKey: 'remark', label: '备注', type: 'textarea', comConfig: paragraph },
];

/** Whether it was paid from petty cash. */
const TYPES = [
  { title: '有', id: 1 },
  { title: '否', id: 0 },
];

const inCard = { isSpace: false };

export const cashUseFields: FormFieldSchema[] = [
  needed('itemName', '事项名称', { ...typed, ...inCard }),
  needed('date', '发生日期', { ...typed, ...inCard, placeholder: '请选择' }, 'selectDate'),
  needed('count', '数量', { ...figure, ...inCard, maxLength: 9 }),
  needed('price', '单价', { ...figure, ...inCard, maxLength: 9 }),
  needed('totalPrice', '合计金额', { ...figure, ...inCard }),
  {
    ...needed('isPettyPay', '是否从备用金支付', { ...typed, ...inCard, placeholder: '请先择', list: TYPES }),
    component: CheckListRow,
  },
  { dataKey: 'operator', label: '经办人', comConfig: { placeholder: '请输入', maxLength: 10 } },
  {
    dataKey: 'remark',
    label: '备注',
    type: 'textarea',
    group: true,
    comConfig: { placeholder: '请输入', numberOfLines: 4, maxNum: 20 },
  },
  { dataKey: 'voucher', label: '附件上传', type: 'fileUpload', group: true },
];
