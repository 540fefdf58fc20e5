import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropdownTabItem } from '~/components/filter/DropdownTabItem';
import { FilterFooter } from '~/components/filter/FilterFooter';
import { type OptionTag, OptionTagGroup, type OptionTagGroupRef } from '~/components/filter/OptionTagGroup';
import { OptionTagSelector } from '~/components/filter/OptionTagSelector';
import { type SideFilterChoices, SideFilterPanel } from '~/components/filter/SideFilterPanel';
import { Text } from '~/components/text/Text';
import { people } from '../service/data/people';
import { suppliers } from '../service/data/suppliers';
import { Demo, DemoButton, DemoPage } from './Demo';

const tagsOf = (titles: string[]): OptionTag[] =>
  ['全部', ...titles].map((title, id) => ({ title, id, select: id === 0 }));

const groups = [
  {
    key: 'status',
    title: '状态',
    list: ['待检查', '待整改', '待复查', '已完成'].map((label, i) => ({ label, value: i + 1 })),
    multiple: true,
  },
  { key: 'level', title: '隐患等级', list: ['一般', '较大', '重大'].map((label) => ({ label, value: label })) },
  {
    key: 'supplier',
    title: '责任单位',
    list: suppliers.map((one) => ({ label: one.supplierName, value: one.supplierId })),
    noAll: true,
  },
];

export default function FilterPanels() {
  return (
    <DemoPage>
      <Demo title="DropdownTabItem、OptionTagGroup、FilterFooter">
        <DropdownFilter />
      </Demo>
      <Demo title="OptionTagSelector">
        <Selector />
      </Demo>
      <Demo title="SideFilterPanel">
        <SidePanel />
      </Demo>
    </DemoPage>
  );
}

function DropdownFilter() {
  const [open, setOpen] = useState(0);
  const [chosen, setChosen] = useState<OptionTag[]>([]);
  const [applied, setApplied] = useState('全部');
  const [tags] = useState(() => [
    tagsOf(people.map((one) => one.userName)),
    tagsOf(suppliers.map((one) => one.supplierName)),
  ]);
  const group = useRef<OptionTagGroupRef>(null);
  return (
    <View style={styles.wide}>
      <View style={styles.tabs}>
        {['经办人', '供应商名称较长时从头省略'].map((label, index) => (
          <DropdownTabItem
            key={label}
            index={index}
            label={label}
            selected={open === index}
            onSelect={setOpen}
            isLine={index === 0}
          />
        ))}
      </View>
      <OptionTagGroup
        key={open}
        ref={group}
        title={open ? '供应商' : '经办人'}
        values={tags[open]}
        multi
        onChange={setChosen}
      />
      <FilterFooter
        onReset={() => {
          group.current?.onReset();
          setChosen([]);
          setApplied('全部');
        }}
        onConfirm={() => setApplied(chosen.map((tag) => tag.title).join('、') || '全部')}
      />
      <Text note style={styles.applied}>
        筛选：{applied}
      </Text>
    </View>
  );
}

function Selector() {
  const [tags] = useState(() => tagsOf(['钢筋班', '木工班', '泥工班', '水电安装班组（二标段）']));
  const [tapped, setTapped] = useState('');
  return (
    <>
      <OptionTagSelector
        title="班组筛选"
        values={tags}
        showLine
        showSelectedIcon
        onChange={(tag) => setTapped(tag.title)}
      />
      <Text note>点了：{tapped}</Text>
    </>
  );
}

function SidePanel() {
  const [visible, setVisible] = useState(false);
  const [choices, setChoices] = useState<SideFilterChoices>({});
  return (
    <>
      <DemoButton text="打开筛选" onPress={() => setVisible(true)} />
      <Text note>{JSON.stringify(choices)}</Text>
      <SideFilterPanel
        visible={visible}
        list={groups}
        value={choices}
        onClose={() => setVisible(false)}
        onConfirm={(next) => {
          setChoices(next);
          setVisible(false);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // As wide as the screen, which is where such panels lie.
  wide: { marginHorizontal: -24, backgroundColor: 'white' },
  tabs: { flexDirection: 'row' },
  applied: { marginHorizontal: 24 },
});
