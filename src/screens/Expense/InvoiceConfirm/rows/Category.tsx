import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { CostCategoryPicker } from '~/components/form/business/CostCategoryPicker';
import { useLoaded } from '~/components/hooks/useLoaded';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';
import { InvoiceCategoryCell } from '../cells/InvoiceCategoryCell';
import { type SheetProps, tags } from './bound';

const classifications = tags(['单分类', 1], ['多分类', 2]);

/** What the invoice is booked to: one category, or a split over several. */
export const Category = observer(function Category({ draft, edit, projectId }: SheetProps) {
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
    Toast.show(tree.isLoaded ? '分类列表为空' : '正在加载成本分类，请稍候');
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
