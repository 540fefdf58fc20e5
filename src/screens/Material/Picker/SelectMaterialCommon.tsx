import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { getTableSettings } from '~/screens/Material/shared/MaterialTableConfig';
import { getTypedKeys } from '~/screens/Material/shared/rows';
import { statusBarWhiteColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';
import { CommonSelection } from './byBusiness/CommonSelection';
import { MaterialSelectTabs } from './byBusiness/tabs';
import { SelectConfirmBar } from './picker/bars';
import { PickerTabs } from './picker/PickerTabs';

/** Picks the materials of a purchase plan, a purchase order or an enquiry, out of the budget or a plan. */
export default observer(function SelectMaterialCommon({ route: { key, params } }: ScreenProps<'SelectMaterialCommon'>) {
  const { projectId } = useFormProject(params);
  const { value, multiple, onSameMaterial, selectedOrderId, businessType, businessId, extraData, onConfirm } = params;
  const { budgetType, columns } = getTableSettings(businessType);
  const selection = useMemo(
    () => new CommonSelection({ value, multiple, onSameMaterial, selectedOrderId, typedKeys: getTypedKeys(columns) }),
    [value, multiple, onSameMaterial, selectedOrderId, columns],
  );
  const [counts, setCounts] = useState<Record<string, number | undefined>>({});

  const confirm = () => {
    if (!selection.list.length) return Toast.show('请选择材料');
    onConfirm?.([...selection.list], selection.selectedOrder);
    closeScreen(key);
  };

  const business = { projectId, businessType, businessId };
  const shown = (MaterialSelectTabs[businessType ?? ''] ?? []).filter((tab) => !tab.checkHide?.({ ...extraData }));
  return (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={statusBarWhiteColor} />
      <PickerTabs
        tabs={shown.map(({ key: tab, title, component: Tab, translate }) => ({
          title,
          count: () => counts[tab],
          content: (
            <Tab
              selection={selection}
              business={business}
              budgetType={budgetType}
              translate={translate}
              onTotal={shown.length > 1 ? (total) => setCounts((all) => ({ ...all, [tab]: total })) : undefined}
            />
          ),
        }))}
      />
      <ConfirmBar selection={selection} onSure={confirm} />
    </>
  );
});

const ConfirmBar = observer(function ConfirmBar({
  selection,
  onSure,
}: {
  selection: CommonSelection;
  onSure: () => void;
}) {
  return <SelectConfirmBar num={selection.list.length} onSure={onSure} />;
});
