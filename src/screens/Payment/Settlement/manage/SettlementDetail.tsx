import { Image, ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { SectionGap } from '~/components/layout/Dividers';
import { fileIcon } from '~/components/media/fileIcon';
import { pressPreview } from '~/components/media/previews';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { BluePage, quietTable } from '~/screens/Payment/Plan/shared/BluePage';
import type { SettlementSheet } from '~/services/Payment/settlement';
import { useStores } from '~/stores/useStores';
import { primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import type { UploadedFile } from '~/utils/files';
import { SheetTable } from '../fields/frames';
import { AmountRows, amountColumn, RemarkRow, SheetRow } from './sheetRows';

const workColumns: TableColumn[] = [
  { title: '', key: 'position', width: 40, render: (_, __, index) => index + 1 },
  { title: '工作内容', dataIndex: 'name', width: 150 },
  { title: '工程量', dataIndex: 'quantity', width: 114 },
  amountColumn('单价(元)', 'price', 136),
  amountColumn('总价(元)', 'totalPrice', 136),
];

export default function SettlementDetail({ route }: ScreenProps<'SettlementDetail'>) {
  const { id } = route.params;
  const { settlementManageStore } = useStores();
  const { data, loading, reload } = useLoaded(() => settlementManageStore.fetchSettlementDetail({ id }), id);
  return (
    <BluePage>
      <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
        {() => data && <Sheet sheet={data} />}
      </LoadState>
    </BluePage>
  );
}

function Sheet({ sheet }: { sheet: SettlementSheet }) {
  const { hasContract, multiContract, settlementFile: files } = sheet;
  const hasLines = hasContract === 1 && !!multiContract?.length;
  return (
    <ScrollView>
      <AccentSectionHeader label="基本信息" />
      <SheetRow label="结算日期" value={sheet.settlementDay} />
      <SheetRow label="供应商" value={sheet.supplierName} />
      <SheetRow
        label="合同"
        value={hasContract === 1 ? '有' : '无'}
        isPrimaryValue={hasLines}
        hasArrow={hasLines}
        onPress={hasLines ? () => push('SettlementContractDetail', { multiContract }) : undefined}
      />
      <AmountRows of={sheet} />
      <RemarkRow remark={sheet.remark} />
      <SectionGap />
      <AccentSectionHeader label="结算明细" isBottomBorder={false} />
      <SheetTable {...quietTable} hasEmpty columns={workColumns} dataSource={sheet.items} />
      {files?.length ? (
        <>
          <SectionGap />
          <AccentSectionHeader label="结算单附件" />
          {files.map((file, index) => (
            <FileRow key={index} file={file} onPress={() => pressPreview(files, file)} />
          ))}
        </>
      ) : null}
    </ScrollView>
  );
}

const FileRow = ({ file, onPress }: { file: UploadedFile; onPress: () => void }) => (
  <TouchableOpacity style={styles.file} onPress={onPress} accessibilityRole="link">
    <Image source={fileIcon(file)} style={styles.icon} />
    <Text numberOfLines={1} style={styles.name}>
      {file.name}
    </Text>
    <Text style={styles.preview}>预览</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  file: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, minHeight: touchSize, padding: spaces.edge },
  icon: { width: 24, height: 24 },
  name: { flex: 1, fontSize: fontSizes.body },
  preview: { fontSize: fontSizes.body, color: primaryColor },
});
