import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { FieldItem } from '~/components/filter/FilterBar';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { TabView } from '~/components/layout/TabView';
import type { TableColumn } from '~/components/table/tableProps';
import { navigate } from '~/navigation/navigate';
import { FilteredTable } from '~/screens/Procurement/Waiting/shared/FilteredTable';
import { dateFilter, lineColumns, methodFilter, nameFilter } from '~/screens/Procurement/Waiting/shared/lineColumns';
import type { ApplicationRow } from '~/services/Procurement/materialApply';
import { useStores } from '~/stores/useStores';
import { statusBarWhiteColor } from '~/theme/colors';

const applicationColumns: TableColumn<ApplicationRow>[] = [
  { title: '申请日期', dataIndex: 'applyTime', width: 104 },
  { title: '申请人', dataIndex: 'applyUserName', width: 76 },
  { title: '材料种类', dataIndex: 'materialCount', width: 76, align: 'center' },
  { title: '材料摘要', dataIndex: 'materialNames', width: 160, ellipsis: true },
  { title: '使用班组', dataIndex: 'subjectName', width: 90 },
];

const { category, material, brand, arrival, photos, method } = lineColumns;
const materialColumns = [
  category,
  material,
  brand,
  arrival,
  photos,
  method({ marksWaiting: true }),
  { title: '申请日期', dataIndex: 'gmtCreate', width: 104 },
  { title: '申请人', dataIndex: 'applyUserName', width: 76 },
];

const applyDate = dateFilter('申请日期');
const applicant: FieldItem = {
  key: 'applyUserName',
  label: '申请人',
  comType: 'organization',
  dealValue: (person) => person?.userName,
};

const openApproval = ({ processId }: { processId?: unknown }) => ({
  onPress: () => processId && navigate('ApprovalDetail', { processId: processId as string }),
});

/** The approved applications of the current project, whole or material by material. */
export default observer(function MaterialApplyList() {
  const { materialApplyStore, projectId } = useStores();
  const [{ applications, lines }] = useState(() => materialApplyStore.makeApprovedLists());

  const team: FieldItem = {
    key: 'subjectName',
    label: '使用班组',
    comType: 'asyncList',
    api: (params: { projectId?: string }) => materialApplyStore.fetchApplyTeams(params),
    params: { projectId },
    labelKey: 'subjectName',
    rowKey: 'subjectName',
    isShowSearchInput: false,
  };

  return (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={statusBarWhiteColor} />
      <TabView
        locked
        pages={[
          {
            heading: '按申请单查看',
            content: (
              <FilteredTable
                store={applications}
                fields={[applyDate, { ...applicant, projectId }, team]}
                columns={applicationColumns}
                onRow={openApproval}
              />
            ),
          },
          {
            heading: '按材料查看',
            content: (isActive) => (
              <FilteredTable
                store={lines}
                frozen={!isActive}
                fields={[nameFilter, applyDate, methodFilter]}
                columns={materialColumns}
                onRow={(row) => openApproval({ processId: row.processId })}
              />
            ),
          },
        ]}
      />
    </>
  );
});
