import dayjs from 'dayjs';
import { useState } from 'react';
import { type FieldItem, FilterBar, type FilterValues } from '~/components/filter/FilterBar';
import { OptionList, type OptionListProps } from '~/components/lists/OptionList';
import { Text } from '~/components/text/Text';
import { projects } from '../service/data/projects';
import { Demo, DemoButton, DemoPage } from './Demo';

const statuses = [
  { id: 1, name: '审批中' },
  { id: 2, name: '已通过' },
  { id: 3, name: '未通过，材料清单与合同约定的品牌和规格不一致，需重新提交' },
];

const loadProjects = async () => projects;

const ProjectOptions = (props: OptionListProps) => (
  <OptionList {...props} list={projects} isShowSearchInput={false} isCenterAlign />
);

const bars: Record<string, FieldItem[]> = {
  '日期、金额、文字': [
    { key: 'signTime', label: '签订日期', comType: 'date', keys: ['startDate', 'endDate'], flex: 3 },
    { key: 'amount', label: '合同金额', comType: 'number', keys: ['minAmount', 'maxAmount'], flex: 3 },
    { key: 'name', label: '合同名', comType: 'input', placeholder: '请输入合同名称', flex: 2 },
  ],
  '单月、自选、合并的区间': [
    { key: 'month', label: '月份', comType: 'date', type: 'month', isShowDeadlines: false },
    {
      key: 'day',
      label: '只看今天',
      comType: 'useDate',
      onPress: (day, setDay) => setDay(day ? undefined : dayjs().format('YYYY-MM-DD')),
    },
    { key: 'period', label: '工期', comType: 'date', keys: ['start', 'end'], hasKey: true },
  ],
  '供应商、人员、机械': [
    { key: 'supplierId', label: '供应商', comType: 'supplier', supplierType: 4 },
    { key: 'operator', label: '经办人', comType: 'organization' },
    { key: 'machine', label: '机械', comType: 'machine' },
  ],
  '选项、加载的选项、自带组件': [
    { key: 'status', label: '状态', comType: 'list', list: statuses, isShowSearchInput: false },
    { key: 'projectId', label: '工程项目', comType: 'asyncList', api: loadProjects, params: {} },
    {
      key: 'project',
      label: '所在项目',
      comType: 'auto',
      component: ProjectOptions,
      dealShowValue: (project) => project.name,
      dealValue: (project) => project?.fullName,
    },
  ],
};

export default function FilterBars() {
  return (
    <DemoPage>
      {Object.entries(bars).map(([title, fields]) => (
        <BarDemo key={title} title={title} fields={fields} />
      ))}
    </DemoPage>
  );
}

/** Shows what a list would be asked for. */
function BarDemo({ title, fields }: { title: string; fields: FieldItem[] }) {
  const [parameters, setParameters] = useState<object>();
  const [data, setData] = useState<FilterValues>();
  return (
    <Demo title={title}>
      <FilterBar fields={fields} data={data} onConfirm={setParameters} />
      <Text note>{parameters ? `请求参数 ${JSON.stringify(parameters, keepEmpty, 1)}` : '还没有选择'}</Text>
      {title.startsWith('选项') && (
        <DemoButton text="由页面选好“已通过”" onPress={() => setData({ status: statuses[1] })} />
      )}
    </Demo>
  );
}

const keepEmpty = (_: string, value: unknown) => (value === undefined ? '（不限）' : value);
