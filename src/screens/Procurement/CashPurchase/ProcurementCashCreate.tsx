import { observer } from 'mobx-react-lite';
import { useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import BuyerInfoRow from '~/components/form/business/BuyerInfoRow';
import SupplierAccountRow from '~/components/form/business/SupplierAccountRow';
import { useFaults } from '~/components/form/faults';
import SelectField from '~/components/form/fields/SelectField';
import { MarkedField } from '~/components/form/MarkedField';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { SectionGap } from '~/components/layout/Dividers';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { deliveryFields } from '~/screens/Procurement/CallMaterial/shared/delivery';
import { firstMaterialName, NAME_LENGTH } from '~/screens/Procurement/Order/shared/documentRules';
import { supplierContactField } from '~/screens/Procurement/shared/supplierContactField';
import { MaterialBusinessType } from '~/services/Material/material';
import { type CashPurchaseOrder, COMPANY_ACCOUNT } from '~/services/Procurement/cashPurchase';
import type { SupplierRecord } from '~/services/Procurement/supplier';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { formatDate } from '~/utils/date';
import { accountFields, faultOfPurchase, materialColumns, SettlementType, toFormValues, toOrder } from './cashForm';
import { titleOf } from './status';

/** Registers a cash purchase, or edits one. */
export default observer(function ProcurementCashCreate({
  route: { key, params },
}: ScreenProps<'ProcurementCashCreate'>) {
  const { piecemealStore, callMaterialStore, root } = useStores();
  const { initData, orderId, onRefresh } = params;
  const project = useFormProject(initData);
  const { projectId } = project;
  const defaults = useLoaded(
    async () => (orderId ? undefined : callMaterialStore.fetchCallDefaultValue({ projectId })),
    orderId,
  ).data;
  const [settlement, setSettlement] = useState(initData?.settlementMethod?.toString());
  const [supplier, setSupplier] = useState({ supplierId: initData?.supplierId, supplierName: initData?.supplierName });
  const handle = useRef<SchemaFormHandle>(null);
  const noteChange = useUnsavedWork();
  const faults = useFaults(handle);
  const save = useSaving();

  const hasAccount = settlement === COMPANY_ACCOUNT;
  const fields = useMemo(
    () => fieldsFor({ projectId, orderId, hasAccount, ...supplier }),
    [projectId, orderId, hasAccount, supplier],
  );
  const start = { ...defaults, callUserId: undefined, callUserName: undefined, ...initData };

  const follow = (_: unknown, changed: FormValues, all: FormValues) => {
    const form = handle.current?.form;
    noteChange();
    const picked: SupplierRecord | undefined = changed.supplierInfo;
    if (picked?.supplierId) {
      const main = picked.contactsInfo?.[0];
      setSupplier({ supplierId: picked.supplierId, supplierName: picked.supplierName });
      form?.setFieldsValue({
        contactInfo: { supplierContact: main?.contactUser ?? '', supplierPhone: main?.contactPhone ?? '' },
        // Money for this supplier must not go to the one before.
        ...(supplier.supplierId && { supplierAccount: { cashVoucher: all.supplierAccount?.cashVoucher } }),
      });
    }
    const callOrderName = !all.callOrderName && firstMaterialName(changed.itemsList);
    if (callOrderName) form?.setFieldsValue({ callOrderName });
  };

  const chooseSettlement = (method: string) => {
    noteChange();
    setSettlement(method);
  };

  const submit = () => {
    const values = handle.current?.form.getFieldsValue() ?? {};
    const calledDate = formatDate(start.calledDate) as string | undefined;
    return save({
      check: () => faults.mark(faultOfPurchase(values, settlement)),
      question: '是否确认提交?',
      send: () =>
        piecemealStore.fetchCashCreate({
          ...toOrder(start, values, settlement as string),
          calledDate,
          ...project,
          orderId,
        }),
      needsAnswer: true,
      onSaved: onRefresh,
      next: initData
        ? undefined
        : (id) => replaceScreen(key, 'ProcurementCashDetail', { orderId: id as string, title: titleOf(values) }),
    });
  };

  return (
    <>
      <FormScrollView>
        <MarkedField refusal={!settlement && faults.of('settlementMethod')} style={styles.white}>
          <SelectField
            isPadding
            required
            label="结算方式"
            options={SettlementType}
            value={settlement}
            onChange={chooseSettlement}
          />
        </MarkedField>
        <SectionGap style={styles.gap} />
        <SchemaForm ref={handle} noMargin formItems={fields} data={toFormValues(start, root)} onChange={follow} />
      </FormScrollView>
      <FooterButton text="提交" onPress={submit} />
    </>
  );
});

const row = { noBorder: false };

type FieldSettings = Pick<CashPurchaseOrder, 'projectId' | 'orderId' | 'supplierId' | 'supplierName'> & {
  hasAccount: boolean;
};

function fieldsFor({ projectId, orderId, hasAccount, supplierId, supplierName }: FieldSettings): FormFieldSchema[] {
  const account = {
    dataKey: 'supplierAccount',
    required: true,
    component: SupplierAccountRow,
    style: styles.inset,
    comConfig: { columns: accountFields },
  };
  return [
    {
      dataKey: 'callOrderName',
      label: '单据名称',
      required: true,
      comConfig: { ...row, placeholder: '<请输入>', maxLength: NAME_LENGTH, tailName: '现金采购单' },
    },
    {
      dataKey: 'supplierInfo',
      label: '供应商',
      type: 'selectSupplier',
      required: true,
      comConfig: { ...row, supplierType: 4, projectId, supplierId, route: 'ProcurementCashCreate' },
    },
    ...(hasAccount ? [account] : []),
    { ...supplierContactField, style: styles.inset },
    {
      dataKey: 'purchaseInfo',
      label: '送货至',
      component: BuyerInfoRow,
      comConfig: { ...row, peopleKey: 'purchaseUnitContact', columns: deliveryFields },
    },
    {
      dataKey: 'itemsList',
      label: '材料明细',
      type: 'tableMaterialForm',
      comConfig: {
        ...row,
        columns: materialColumns,
        businessType: MaterialBusinessType.CASH_PURCHASE_BUSINESS,
        businessId: orderId,
        hasTotal: true,
        hasSettingDate: true,
        hasSideBorder: false,
        materialNameHintText: '采购单或预算内的材料信息不可修改',
        materialOrigins: { isShowAdd: false, tabKeys: ['subject'], projectId, supplierId, supplierName },
      },
    },
    { dataKey: 'remark', label: '备注', comConfig: { ...row, placeholder: '请输入', maxLength: 30 } },
    {
      dataKey: 'callUserInfo',
      label: '采购人',
      type: 'personSelect',
      required: true,
      comConfig: { isSpace: true, multi: false },
    },
  ];
}

const styles = StyleSheet.create({
  white: { backgroundColor: whiteColor },
  gap: { height: 8 },
  inset: { paddingHorizontal: 4 },
});
