import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { observer } from 'mobx-react-lite';
import { type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PopoverMenu } from '~/components/dialogs/PopoverMenu';
import type { FieldValue, FormValues } from '~/components/form/types';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { SearchInput, type SearchInputProps } from '~/components/search/SearchInput';
import { Text } from '~/components/text/Text';
import type { PagedListStore } from '~/framework/PagedListStore';
import { dividerColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';

/** One filter above a list. */
export interface SearchField {
  /** What the list's query calls it. */
  key: string;
  /** Gets `value`, `onChange` and all further entries. */
  component: ComponentType<FieldValue>;
  config?: { initialValue?: unknown };
  /** Hears every change at once, before the list does. */
  onChange?: (value: FieldValue) => void;
  [input: string]: unknown;
}

interface Sort {
  key: string;
  sort?: 'asc' | 'desc';
}

export interface SortConfig {
  defaultKey: string;
  defaultValue?: Sort;
  list?: readonly (Sort & { label: string; showLabel?: string })[];
}

export const documentSorts: SortConfig = {
  defaultKey: 'gmtCreate',
  list: [
    { key: 'gmtCreate', label: '默认排序', sort: 'desc' },
    { key: 'arrivalDate', label: '按到场日期排序', showLabel: '到期优先', sort: 'asc' },
  ],
};

interface ListSearchHeaderProps {
  searchParams: readonly SearchField[];
  store: PagedListStore;
  sortConfig?: SortConfig;
  initData?: FormValues;
  onValuesChange?: (changed: FormValues, all: FormValues) => void;
}

/** The filters of a list: the first beside the choice of its order, the others below. */
export function ListSearchHeader({ searchParams, store, sortConfig, initData, onValuesChange }: ListSearchHeaderProps) {
  const [values, setValues] = useState<FormValues>(() => ({
    ...Object.fromEntries(searchParams.map(({ key, config }) => [key, config?.initialValue])),
    ...initData,
  }));
  const [first, ...others] = searchParams.map(({ key, component: Field, config: _, onChange, ...inputs }) => {
    const change = (value: unknown) => {
      const all = { ...values, [key]: value };
      setValues(all);
      onChange?.(value);
      onValuesChange?.({ [key]: value }, all);
    };
    return <Field key={key} {...inputs} value={values[key]} onChange={change} />;
  });
  return (
    <View style={styles.header}>
      <View style={styles.first}>
        <View style={styles.fill}>{first}</View>
        {sortConfig?.list && <SortChooser store={store} config={sortConfig} />}
      </View>
      {others}
    </View>
  );
}

const SortChooser = observer(function SortChooser({ store, config }: { store: PagedListStore; config: SortConfig }) {
  const { list = [], defaultKey, defaultValue } = config;
  const { ascs, descs } = store.params as { ascs?: string[]; descs?: string[] };
  const current = ascs?.length
    ? { key: ascs[0], sort: 'asc' }
    : descs?.length
      ? { key: descs[0], sort: 'desc' }
      : defaultValue;
  const shown =
    current &&
    (list.find(({ key, sort }) => key === current.key && (!sort || sort === current.sort)) ??
      list.find(({ key }) => key === defaultKey));
  const color = current && current.key !== defaultKey ? primaryColor : normalColor;
  return (
    <PopoverMenu
      actions={list.map((entry) => ({ ...entry, value: entry.key }))}
      onAction={({ key, sort = 'asc' }) => quietly(store.onSort(key, sort))}
    >
      <View style={styles.sort}>
        <Text style={[styles.sortText, { color }]}>{shown?.showLabel ?? shown?.label ?? '默认排序'}</Text>
        <ChevronDown size={14} color={color} />
      </View>
    </PopoverMenu>
  );
});

type DocumentSearchInputProps = Omit<SearchInputProps, 'onChange'> & { onChange?: (text: string) => void };

export const DocumentSearchInput = ({ value = '', onChange, ...input }: DocumentSearchInputProps) => (
  <SearchInput height={40} placeholder="搜索材料、单据名称" value={value} onChangeText={onChange} {...input} />
);

interface UnderlineTabsProps<Tab extends { label: string; value: unknown }> {
  tabs: readonly Tab[];
  renderTab?: (tab: Tab, index: number) => ReactNode;
  value: Tab['value'];
  underlineWidth?: number;
  onChange: (value: Tab['value']) => void;
}

/** Tabs that only say which is chosen: one list lies under all of them. */
export function UnderlineTabs<Tab extends { label: string; value: unknown }>({
  tabs,
  renderTab = ({ label }) => label,
  value,
  underlineWidth = 35,
  onChange,
}: UnderlineTabsProps<Tab>) {
  const { width } = useWindowDimensions();
  return (
    <UnderlineTabBar
      tabs={tabs.map(renderTab)}
      activeTab={tabs.findIndex((tab) => tab.value === value)}
      goToPage={(index) => onChange(tabs[index].value)}
      containerWidth={width}
      underlineWidth={underlineWidth}
      underlineStyle={styles.underline}
      containerStyle={styles.tabs}
      textStyle={tabs.map(() => styles.tab)}
      activeTextStyle={tabs.map(() => styles.activeTab)}
    />
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: whiteColor },
  first: { flexDirection: 'row', alignItems: 'center', paddingVertical: spaces.s },
  fill: { flex: 1 },
  sort: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    gap: spaces.xs,
    marginRight: spaces.edge,
    paddingHorizontal: spaces.s,
    borderWidth: 1,
    borderColor: dividerColor,
    borderRadius: 4,
  },
  sortText: { fontSize: 14 },
  tabs: { height: 45 },
  underline: { height: 4, borderRadius: 2, backgroundColor: primaryColor },
  tab: { fontSize: 16, color: normalColor },
  activeTab: { fontSize: 16, fontWeight: 'bold', color: primaryColor },
});
