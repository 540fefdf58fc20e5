import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CostCategoryPicker } from '../../components/form/business/CostCategoryPicker';
import { useAfterPause } from '../../components/hooks/useAfterPause';
import { useLoaded } from '../../components/hooks/useLoaded';
import { AttachmentList } from '../../components/media/AttachmentList';
import { navigate } from '../../navigation/navigate';
import { standingContracts } from '../../stores/InvoiceStore';
import { useStores } from '../../stores/useStores';
import { spaces } from '../../theme/sizes';
import { formatDate } from '../../utils/date';
import { alert, Toast } from '../../utils/feedback';
import { toFile } from '../Invoice/shared/accessories';
import { Cell, rule } from './cells/Cell';
import { InvoiceCategoryCell } from './cells/InvoiceCategoryCell';
import { InvoiceContractCell } from './cells/InvoiceContractCell';
import { InvoiceDateCell } from './cells/InvoiceDateCell';
import { InvoiceInputCell, type InvoiceInputCellProps, InvoiceRemarkCell } from './cells/InvoiceInputCell';
import { InvoiceItemsTable } from './cells/InvoiceItemsTable';
import { InvoicePhotoCell } from './cells/InvoicePhotoCell';
import { InvoiceTagCell, type InvoiceTagCellProps } from './cells/InvoiceTagCell';
import type { FormKey, InvoiceDraft } from './InvoiceDraft';

const tags = (...pairs: [string, number][]) => pairs.map(([title, type]) => ({ title, type }));
const natures = tags(['进项发票', 1], ['销项发票', 2]);
const kinds = tags(['普通发票', 2], ['专用发票', 1]);
const payments = tags(['已收款', 1], ['未收款', 0]);
const classifications = tags(['单分类', 1], ['多分类', 2]);
const yesNo = tags(['是', 1], ['否', 0]);

interface SheetProps {
  draft: InvoiceDraft;
  edit: boolean;
  projectId?: string;
}

/** An invoice as a table with rules, as it is printed. */
export const InvoiceSheet = observer(function InvoiceSheet(sheet: SheetProps) {
  const { draft, edit } = sheet;
  const { invoiceInfo } = draft;
  return (
    <View style={styles.sheet}>
      <Tags {...sheet} name="nature" title="发票性质" tags={natures} onRefresh={() => draft.reSetInvoiceNature()} />
      <Party key={draft.partyKey} {...sheet} />
      <Tags {...sheet} name="type" title="发票种类" tags={kinds} />
      <Tags {...sheet} name="isElectronic" title="电子发票" tags={yesNo} />
      <Tags {...sheet} name="isDebits" title="是否可抵扣" tags={yesNo} />
      <Tags {...sheet} name="isPayment" title="是否已收款" tags={payments} />
      <InvoiceDateCell
        edit={edit}
        title="开票日期"
        value={formatDate(invoiceInfo.invoiceDate)?.toString()}
        onChange={(date) => draft.change('invoiceDate', date)}
      />
      <InvoiceNumber {...sheet} />
      <Input {...sheet} name="code" title="发票代码" keyboardType="numeric" />
      <Input {...sheet} name="billingAmount" title="金额合计" isPrice />
      <Input {...sheet} name="taxAmount" title="税额合计" isPrice />
      <Input {...sheet} name="billingAmountTax" title="价税合计" isPrice />
      <Category {...sheet} />
      <InvoiceItemsTable edit={edit} draft={draft} />
      <InvoicePhotoCell
        edit={edit}
        title="销货清单"
        values={draft.photoList}
        onChange={(photoList) => draft.set({ photoList })}
      />
      {draft.otherFiles.length > 0 && (
        <Cell title="其他附件">
          <AttachmentList list={draft.otherFiles.map(toFile)} style={styles.files} />
        </Cell>
      )}
      <Remark {...sheet} />
    </View>
  );
});

type Bound<Props> = SheetProps & { name: FormKey } & Omit<Props, 'value' | 'onChange'>;

const Input = observer(({ draft, name, ...cell }: Bound<InvoiceInputCellProps>) => (
  <InvoiceInputCell
    placeholder="请输入"
    {...cell}
    value={draft.invoiceInfo[name]}
    onChange={(text) => draft.change(name, text)}
  />
));

const Tags = observer(({ draft, name, ...cell }: Bound<InvoiceTagCellProps>) => (
  <InvoiceTagCell {...cell} value={draft.invoiceInfo[name]} onChange={(type) => draft.change(name, type)} />
));

const Remark = observer(({ draft, edit }: SheetProps) => (
  <InvoiceRemarkCell
    edit={edit}
    title="备注"
    value={draft.invoiceInfo.remarks}
    onChange={(text) => draft.change('remarks', text)}
  />
));

/** The counterparty, and the choice among its contracts. */
const Party = observer(function Party(sheet: SheetProps) {
  const { draft, edit, projectId } = sheet;
  const { invoiceStore } = useStores();
  const { partyKey, stored, invoiceInfo } = draft;
  const isSeller = partyKey === 'sellerName';
  const name = useAfterPause(invoiceInfo[partyKey]);

  const party = useLoaded(async () => {
    if (!edit || !name) return undefined;
    const { id } = await invoiceStore.checkSupplier({ name, type: isSeller ? 2 : 1 });
    const partyBId = id || (draft.id && name === stored.counterPartyName && stored.counterParty);
    const contracts = partyBId
      ? await invoiceStore.contractList({ projectId, partyBId, inVoided: standingContracts })
      : [];
    return { isRegistered: Boolean(id), contracts };
  }, [name, projectId]);

  return (
    <>
      <Input
        {...sheet}
        name={partyKey}
        title={isSeller ? '销方名称' : '购方名称'}
        showEntry={party.data?.isRegistered === false}
      />
      <InvoiceContractCell
        edit={edit}
        title="关联合同"
        isAdd={!draft.id}
        value={invoiceInfo.contractName}
        contracts={name === invoiceInfo[partyKey] ? party.data?.contracts : []}
        onOpen={() => party.isLoaded || party.reload()}
        onChange={(contract) => draft.editInvoiceContractItem(contract)}
      />
    </>
  );
});

const InvoiceNumber = observer(function InvoiceNumber(sheet: SheetProps) {
  const { draft, edit } = sheet;
  const { invoiceStore } = useStores();
  const number = useAfterPause(draft.invoiceInfo.number);
  const { data: isTaken } = useLoaded(
    async () => edit && number && invoiceStore.checkInvoiceNumber({ number, id: draft.id }),
    number,
  );
  return (
    <Input
      {...sheet}
      name="number"
      title="发票号码"
      keyboardType="numeric"
      isRed={isTaken === true}
      onAlert={() => alert('已有号码相同的发票，请核对发票号码。')}
    />
  );
});

const Category = observer(function Category({ draft, edit, projectId }: SheetProps) {
  const { invoiceStore } = useStores();
  const { nature } = draft.invoiceInfo;
  const [isOpen, setOpen] = useState(false);
  const tree = useLoaded(
    async () =>
      edit && nature ? invoiceStore.invoiceCatagerySubject({ type: nature, ...(projectId && { projectId }) }) : null,
    [nature, projectId],
  );
  const categoryList = tree.data?.children;

  const whenOffered = (open: () => void) => {
    if (!nature) return Toast.show('请选择发票性质');
    if (categoryList?.length) return open();
    Toast.show(tree.loading === 1 ? '正在加载成本分类，请稍候' : '分类列表为空');
    if (tree.loading !== 1) tree.reload();
  };
  const split = () =>
    navigate('InvoiceCategoryDetail', {
      categoryList,
      selectCategoryList: draft.selectCategoryList,
      costTotle: draft.invoiceInfo.billingAmountTax,
      callback: (selectCategoryList) => draft.set({ selectCategoryList }),
    });

  return (
    <>
      <InvoiceCategoryCell
        edit={edit}
        title="成本分类"
        tags={classifications}
        tagsType={draft.tagsType}
        selectCategoryString={draft.category?.subjectName}
        selectCategoryList={draft.selectCategoryList}
        onChange={() => whenOffered(() => setOpen(true))}
        onChageType={(tagsType) => {
          draft.set({ tagsType });
          if (tagsType === 2) whenOffered(split);
        }}
      />
      <CostCategoryPicker
        visible={isOpen}
        categoryList={categoryList}
        onClose={() => setOpen(false)}
        onChange={({ id, name }) => draft.set({ category: { subjectId: id, subjectName: name } })}
      />
    </>
  );
});

const styles = StyleSheet.create({
  files: { paddingTop: spaces.s, paddingBottom: spaces.s },
  sheet: { margin: spaces.edge, borderWidth: rule.width, borderBottomWidth: 0, borderColor: rule.color },
});
