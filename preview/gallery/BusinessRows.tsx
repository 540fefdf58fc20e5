import { useState } from 'react';
import BuyerInfoRow from '~/components/form/business/BuyerInfoRow';
import CostCategoryField from '~/components/form/business/CostCategoryField';
import FormPersonField from '~/components/form/business/FormPersonField';
import SelectProjectRow from '~/components/form/business/SelectProjectRow';
import SupplierAccountRow from '~/components/form/business/SupplierAccountRow';
import ContactPhoneRow from '~/components/form/fields/ContactPhoneRow';
import type { FormValues } from '~/components/form/types';
import type { PickedPerson } from '~/screens/Organization/PersonPicker/routes';
import type { SelectedProject } from '~/screens/Organization/Project/routes';
import type { CostCategoryLine } from '~/services/Expense/invoice';
import { file } from '../service/data/files';
import { Demo, DemoPage } from './Demo';

const delivery = [
  { dataKey: 'deliveryAllAddress', type: 'textarea', label: '送货地址', required: true },
  { dataKey: 'purchaseUnitName', label: '联系人', comConfig: { placeholder: '请输入' } },
  { dataKey: 'purchaseUnitPhone', label: '电话', comConfig: { isNum: true, maxLength: 11 } },
  { dataKey: 'callUserInfo', type: 'personSelect', label: '叫料人', comConfig: { multi: false } },
  { dataKey: 'calledDate', type: 'selectDate', label: '叫料时间' },
];
const account = [
  { dataKey: 'cashSupplierName', label: '供方名称' },
  { dataKey: 'cashBankAccount', label: '银行账号', required: true, comConfig: { keyboardType: 'numeric' } },
  { dataKey: 'cashBank', label: '开户银行' },
];

/** Rows that business forms place with their component, each with a record of its own. */
export default function BusinessRows() {
  const [person, setPerson] = useState<Partial<PickedPerson> | null>({ userId: 'u3', userName: '王建军' });
  const [project, setProject] = useState<SelectedProject | null>(null);
  const [one, setOne] = useState<readonly CostCategoryLine[] | null>([{ subjectId: 'cs-1-2-3' }]);
  const [split, setSplit] = useState<readonly CostCategoryLine[] | null>([
    { subjectId: 'cs-1-2-1', subjectName: '钢材', amount: '600' },
    { subjectId: 'cs-1-2-2', subjectName: '商品混凝土', amount: '400' },
  ]);
  const [contact, setContact] = useState<FormValues | null>(null);
  const [supplier, setSupplier] = useState<FormValues | null>(null);
  const [buyer, setBuyer] = useState<FormValues | null>({
    deliveryAllAddress: '杭州市余杭区文一西路延伸段滨江花园三期工地北门材料堆场',
    purchaseUnitName: '吴思远',
    purchaseUnitPhone: '13800010006',
  });
  return (
    <DemoPage>
      <Demo title="FormPersonField、SelectProjectRow">
        <FormPersonField label="整改人" placeholder="请选择整改人" value={person} onChange={setPerson} />
        <SelectProjectRow label="选择项目" showAll value={project} onChange={setProject} />
        <SelectProjectRow label="选择项目" disabled value={{ title: '滨江花园三期', id: 'p1' }} />
      </Demo>
      <Demo title="CostCategoryField 单分类、多分类、审批中">
        <CostCategoryField label="成本分类" required value={one} onChange={setOne} />
        <CostCategoryField label="成本分类" costCategory={2} costTotal={1000} value={split} onChange={setSplit} />
        <CostCategoryField label="成本分类" isApproval editable={false} value={one} hasBottomBorder={false} />
      </Demo>
      <Demo title="ContactPhoneRow">
        <ContactPhoneRow required placeholder="请输入" value={contact} onChange={setContact} />
        <ContactPhoneRow isDetail value={{ contactName: '买买提·阿不都热合曼', contactPhone: '13857101234' }} />
      </Demo>
      <Demo title="SupplierAccountRow">
        <SupplierAccountRow required columns={account} value={supplier} onChange={setSupplier} />
        <SupplierAccountRow
          preview
          value={{
            cashBankAccount: '6222 0212 0200 8866 123',
            cashBank: '中国工商银行杭州余杭支行',
            cashVoucher: [file('转账凭证.jpg')],
          }}
        />
      </Demo>
      <Demo title="BuyerInfoRow">
        <BuyerInfoRow label="送货至" required columns={delivery} value={buyer} onChange={setBuyer} />
        <BuyerInfoRow
          label="供应商"
          hasArrow={false}
          nameKey="supplierName"
          peopleKey="supplierContact"
          phoneKey="supplierPhone"
          value={{ supplierName: '杭州恒固钢材有限公司', supplierContact: '沈立新', supplierPhone: '13905710001' }}
        />
        <BuyerInfoRow label="送货至" hasFooter={false} columns={delivery} value={{ deliveryAllAddress: '二号门' }} />
      </Demo>
    </DemoPage>
  );
}
