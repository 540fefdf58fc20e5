import { BUDGET_TYPE_MATERIAL } from '~/screens/Material/shared/MaterialTableConfig';
import { CategoryList } from '../picker/CategoryList';
import { BudgetMaterialRow } from '../picker/rows';
import { usePicker } from '../picker/usePicker';
import { ConfirmBar, type TabProps } from './selection';

/** The budget of the current project, by category. */
export function SubjectMaterialTab({ params, onSure }: TabProps & { params?: object }) {
  const store = usePicker();
  return (
    <>
      <CategoryList
        loadCategories={(materialName) => store.fetchMaterialClassify({ materialName })}
        store={store.subjectMaterialPage}
        paramsOf={(subjectId, materialName) => ({ subjectId, materialName, ...params, type: BUDGET_TYPE_MATERIAL })}
        renderRow={(item) => (
          <BudgetMaterialRow
            item={item}
            onItemCheck={() => store.setSelectedItem({ ...item, number: item.consumption })}
          />
        )}
      />
      <ConfirmBar onSure={onSure} />
    </>
  );
}

/** What the current project rents, by category. */
export function LeaseProjectTab({ onSure }: TabProps) {
  const store = usePicker();
  return (
    <>
      <CategoryList
        placeholder="搜索租赁物名称"
        loadCategories={(materialName) => store.fetchLeaseProjectClassify({ materialName })}
        store={store.leaseProjectMaterialPage}
        paramsOf={(subjectId, name) => ({ subjectId, name, type: BUDGET_TYPE_MATERIAL })}
        renderRow={(item) => <BudgetMaterialRow item={item} onItemCheck={() => store.setSelectedItem(item)} />}
      />
      <ConfirmBar onSure={onSure} />
    </>
  );
}
