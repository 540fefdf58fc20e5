import Info from 'lucide-react-native/icons/info';
import { type ReactElement, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { Row } from '~/components/layout/Row';
import { DataList } from '~/components/lists/DataList';
import { EmptyView, type EmptyViewProps } from '~/components/states/EmptyView';
import { Text } from '~/components/text/Text';
import { filterMaterial } from '~/screens/Material/shared/rows';
import type { MaterialRow } from '~/services/Material/material';
import { fontSizes, spaces } from '~/theme/sizes';
import { isPositive } from '~/utils/amounts';
import { PickerSearch } from '../picker/PickerSearch';
import { CatalogueMaterialRow, ContractMaterialRow, LeaseOrderMaterialRow } from '../picker/rows';
import { keyOfLine } from '../picker/SelectedMaterialSheet';
import { usePicker } from '../picker/usePicker';
import { ConfirmBar, CountBar, SelectAll, type TabProps } from './selection';

type Lines = readonly MaterialRow[];

interface LineTabProps extends TabProps {
  list: Lines;
  emptyProps?: EmptyViewProps;
}

const lease = { placeholder: '搜索租赁物', title: '租赁物名称' };

/** The lines of a supplier's contract. */
export function ContractMaterialTab({
  list,
  businessType,
  emptyProps,
  onSure,
}: LineTabProps & { businessType?: string }) {
  if (!list.length) return <EmptyView code="content" {...emptyProps} />;
  return (
    <>
      <LineList
        list={list}
        renderRow={(item, tick) => <ContractMaterialRow item={item} businessType={businessType} onItemCheck={tick} />}
      />
      <ConfirmBar onSure={onSure} />
    </>
  );
}

/** The lines of the contracts from which material can be called. */
export const CallContractTab = ({ list, supplierName, onSure }: LineTabProps & { supplierName?: string }) => (
  <>
    {list.length ? (
      <LineList
        list={list}
        placeholder="搜索材料"
        renderRow={(item, tick) => (
          <CatalogueMaterialRow
            item={item}
            rightButtonText={Number(item.residueCount) ? `剩${item.residueCount}${item.unit || '个'}` : undefined}
            onItemCheck={tick}
          />
        )}
      />
    ) : (
      <EmptyView
        code="contract"
        title="当前暂无可叫料的合同，请催促负责合同模块的同事去签订合同"
        supplierName={supplierName}
      />
    )}
    <CountBar onSure={onSure} />
  </>
);

/** What a lessor's contract offers, and below it what the framework contract only names. */
export function LeaseContractTab({ list, footerList, emptyProps, onSure }: LineTabProps & { footerList: Lines }) {
  const framework = footerList.length ? (
    <View>
      <AccentSectionHeader label="框架合同内租赁物明细" isBottomBorder={false} />
      {footerList.map((item, index) => (
        <ContractMaterialRow key={keyOfLine(item, index)} item={item} />
      ))}
    </View>
  ) : undefined;

  if (!list.length && !framework) return <EmptyView code="content" {...emptyProps} />;
  if (!list.length) {
    return (
      <ScrollView>
        <Row style={styles.hint}>
          <Info size={16} color={orange} />
          <Text style={styles.hintText}>当前出租商合同内暂无可选租赁物，可切换至“项目租赁物”选择</Text>
        </Row>
        {framework}
      </ScrollView>
    );
  }
  return (
    <>
      <LineList
        {...lease}
        list={list}
        footer={framework}
        renderRow={(item, tick) => <ContractMaterialRow item={item} showExceptionCount={false} onItemCheck={tick} />}
      />
      <ConfirmBar onSure={onSure} />
    </>
  );
}

/** What was rented from a lessor. Unless `editable`, only what hasn't been given back can be ticked. */
export function LeaseOrderTab({ list, editable, emptyProps, onSure }: LineTabProps & { editable?: boolean }) {
  if (!list.length) return <EmptyView code="content" {...emptyProps} />;
  const isOpen = ({ remainingQuantity }: MaterialRow) => editable || isPositive(remainingQuantity);
  return (
    <>
      <LineList
        {...lease}
        list={list}
        covered={list.filter(isOpen)}
        renderRow={(item, tick) => <LeaseOrderMaterialRow item={item} onItemCheck={isOpen(item) ? tick : undefined} />}
      />
      <ConfirmBar onSure={onSure} />
    </>
  );
}

interface LineListProps {
  list: Lines;
  /** What 全选 takes, also where the search hides it. */
  covered?: Lines;
  placeholder?: string;
  title?: string;
  footer?: ReactElement;
  renderRow: (item: MaterialRow, tick: () => void) => ReactNode;
}

/** Lines that are all there, and are searched on the spot. */
function LineList({ list, covered = list, placeholder, title, footer, renderRow }: LineListProps) {
  const picker = usePicker();
  const [search, setSearch] = useState('');
  return (
    <View style={styles.fill}>
      <PickerSearch placeholder={placeholder} onSearch={setSearch} />
      <SelectAll title={title} lines={covered} />
      <DataList
        data={list.filter((line) => filterMaterial(line, search))}
        keyExtractor={keyOfLine}
        keyboardShouldPersistTaps="handled"
        emptyCode="search"
        emptyTitle="无结果"
        ListFooterComponent={footer}
        renderRow={({ item }) => renderRow(item, () => picker.setSelectedItem(item))}
      />
    </View>
  );
}

const orange = '#FF7D00';

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hint: { alignItems: 'center', padding: spaces.edge, gap: spaces.s, backgroundColor: '#FFF7E8' },
  hintText: { flex: 1, fontSize: fontSizes.note, color: orange },
});
