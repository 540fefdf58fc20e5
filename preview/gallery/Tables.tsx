import { useMemo, useState } from 'react';
import { Animated, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { StickyBlock } from '~/components/layout/StickyBlock';
import { DataTable } from '~/components/table/DataTable';
import { StickyColumnCell } from '~/components/table/StickyColumnCell';
import type { RowKey, TableColumn } from '~/components/table/tableProps';
import { FormatStatus } from '~/components/text/FormatStatus';
import { FormatValue } from '~/components/text/FormatValue';
import { Text } from '~/components/text/Text';
import { Toast } from '~/utils/feedback';
import { Demo, DemoPage } from './Demo';

interface Material {
  id: string;
  name: string;
  spec: string;
  count: number;
  price: number;
  date?: string;
  state: number;
}

const materials: Material[] = [
  { id: 'm1', name: '螺纹钢', spec: 'HRB400E Φ20', count: 36.5, price: 3860, date: '2026-01-08 09:20:00', state: 1 },
  {
    id: 'm2',
    name: '商品混凝土',
    spec: 'C30 泵送，坍落度180±20mm，含外加剂及运输',
    count: 1280,
    price: 465.5,
    date: '2026-01-09 14:05:00',
    state: 0,
  },
  {
    id: 'm3',
    name: '蒸压加气混凝土砌块（二号楼三层以上填充墙专用）',
    spec: '600×200×200',
    count: 12000,
    price: 3.25,
    state: 2,
  },
  { id: 'm4', name: '脚手架钢管', spec: 'Φ48×3.0', count: 860, price: 18, date: '2026-01-12 08:00:00', state: 3 },
];

const name: TableColumn<Material> = { title: '材料名称', dataIndex: 'name', width: 110, fixed: true };
const figures: TableColumn<Material>[] = [
  { title: '规格型号', dataIndex: 'spec', width: 120, tooltips: true },
  { title: '数量', dataIndex: 'count', width: 80, format: 'number' },
  { title: '单价(元)', dataIndex: 'price', width: 90, format: 'price' },
  { title: '进场时间', dataIndex: 'date', width: 110, format: 'date' },
  {
    title: '审批',
    dataIndex: 'state',
    width: 70,
    format: 'status',
    formatConfig: { types: 'approvalStates' },
    align: 'center',
  },
];
const narrow: TableColumn<Material>[] = [
  { title: '材料', dataIndex: 'name', width: 100 },
  { title: '数量', dataIndex: 'count', width: 60, format: 'number' },
  { title: '单价', dataIndex: 'price', width: 60, format: 'price' },
];
const flexible: TableColumn<Material>[] = [
  { title: '材料', dataIndex: 'name', flex: 2 },
  { title: '数量', dataIndex: 'count', format: 'number' },
  { title: '小计(元)', render: (_, row) => (row.count * row.price).toFixed(2), align: 'flex-end' },
];
const grouped: TableColumn<Material>[] = [
  { ...name, render: (value, _, index) => ({ children: value, props: { rowSpan: index % 2 ? 0 : 2 } }) },
  {
    title: '采购',
    width: 200,
    children: [
      { title: '数量', dataIndex: 'count', width: 90, format: 'number' },
      { title: '单价', dataIndex: 'price', width: 110, format: 'price' },
    ],
  },
  { title: '进场时间', dataIndex: 'date', width: 150, format: 'dateTime' },
];

const schedule: TableColumn[] = [
  { title: '事项', dataIndex: 'name', width: 130, fixed: true, tooltips: true },
  ...Array.from({ length: 14 }, (_, day) => ({
    title: `${day + 1}日`,
    width: 48,
    align: 'center' as const,
    render: (_value: unknown, row: { start: number }) => (day >= row.start && day < row.start + 4 ? '●' : ''),
  })),
];
const stages = ['基础施工', '主体结构', '装饰装修'].map((title, stage) => ({
  title,
  data: ['测量放线', '钢筋绑扎与预埋件安装、隐蔽工程验收', '混凝土浇筑'].map((name, at) => ({
    id: `${stage}${at}`,
    name,
    start: stage * 4 + at,
  })),
}));

export default function Tables() {
  const [keys, setKeys] = useState<RowKey[]>(['m2']);
  const onRow = (row: Material) => ({ onPress: () => Toast.show(row.name) });
  const wide = useMemo(() => [name, ...figures], []);
  return (
    <DemoPage>
      <Demo title="DataTable：首列固定，可选择，可点击">
        <DataTable
          columns={wide}
          dataSource={materials}
          rowSelection={{ selectedRowKeys: keys, onChange: setKeys }}
          onRow={onRow}
        />
      </Demo>
      <Demo title="窄表：列宽按比例撑满">
        <DataTable columns={narrow} dataSource={materials} zebra tableFooter={null} />
      </Demo>
      <Demo title="无固定宽度，分组标题带">
        <DataTable
          columns={flexible}
          dataSource={materials}
          hasSideBorder={false}
          groupRender={(row, index) =>
            index % 2 ? null : <Text style={{ padding: 8, backgroundColor: '#eef1f5' }}>{row.date ?? '未进场'}</Text>
          }
        />
      </Demo>
      <Demo title="分组表头与合并单元格">
        <DataTable columns={grouped} dataSource={materials} rowHeight={48} />
      </Demo>
      <Demo title="分区表格，标题列固定">
        <View style={{ height: 260 }}>
          <DataTable
            isSection
            scrollY
            zebra
            bordered={false}
            rowHeight={44}
            headerBackgroundColor="#d8e6ff"
            columns={schedule}
            dataSource={stages}
            stickySectionHeadersEnabled
            renderSectionHeader={({ section }) => (
              <StickyColumnCell style={{ width: 300, padding: 10 }}>
                <Text bold>{section.title}</Text>
              </StickyColumnCell>
            )}
          />
        </View>
      </Demo>
      <Demo title="StickyBlock：滚到顶部后停住">
        <StickyPage />
      </Demo>
      <Demo title="FormatStatus、FormatValue">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 }}>
          <FormatStatus types="inGroupStates" type={2} />
          <FormatStatus types="managementTypes" type={1} />
          <FormatStatus types="workerTypes" type={1} isBadge />
          <FormatStatus types="approvalBgStates" type={1} isBadge square thin />
          <FormatValue values="auditStatuses" value={3} type="tag" />
          <FormatValue values="paidForTypes" value={1} type="badge" />
          <FormatValue values="wageTypes" value={1} />
        </View>
      </Demo>
      <Demo title="CheckBox">
        <CheckBox checked={keys.length > 0} onPress={(checked) => setKeys(checked ? ['m1'] : [])}>
          我已阅读并同意
        </CheckBox>
      </Demo>
      <Demo title="没有数据">
        <DataTable columns={narrow} hasEmpty emptyCode="table" emptyTitle="暂无材料" />
      </Demo>
      <Demo title="没有数据，只留表头">
        <DataTable columns={narrow} />
      </Demo>
    </DemoPage>
  );
}

function StickyPage() {
  const [scrollY] = useState(() => new Animated.Value(0));
  return (
    <Animated.ScrollView
      nestedScrollEnabled
      style={{ height: 150 }}
      scrollEventThrottle={1}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: true })}
    >
      <Text>项目概况</Text>
      <StickyBlock scrollY={scrollY} style={{ padding: 8, backgroundColor: '#d8e6ff' }}>
        <Text bold>资金 · 材料 · 人工</Text>
      </StickyBlock>
      {materials.concat(materials, materials).map(({ name: text }, at) => (
        <Text key={at} style={{ padding: 8 }}>
          {text}
        </Text>
      ))}
    </Animated.ScrollView>
  );
}
