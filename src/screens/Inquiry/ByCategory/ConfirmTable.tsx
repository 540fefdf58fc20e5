import { type Ref, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRunning } from '~/components/hooks/useRunning';
import { DataTable } from '~/components/table/DataTable';
import { Text } from '~/components/text/Text';
import type { InquiryMaterial } from '~/services/Inquiry/categoryInquiry';
import { InquiryMaterialEditSheet } from './InquiryMaterialEditSheet';
import { nameColumn, quantityColumn, remarkColumn } from './materialColumns';

interface ConfirmTableProps {
  rows: readonly InquiryMaterial[];
  /** Gets the heading at which the tip points. */
  anchor: Ref<View>;
  onSave: (material: InquiryMaterial) => Promise<unknown>;
}

/** The materials of a category; a tap on one corrects it. */
export function ConfirmTable({ rows, anchor, onSave }: ConfirmTableProps) {
  const [edited, setEdited] = useState<InquiryMaterial>();
  const [, run] = useRunning();
  const close = () => setEdited(undefined);

  const columns = useMemo(() => {
    const title = () => (
      <View ref={anchor} collapsable={false}>
        <Text style={styles.heading}>数量</Text>
      </View>
    );
    return [nameColumn, { ...quantityColumn, title }, remarkColumn];
  }, [anchor]);

  return (
    <>
      <DataTable
        hasSideBorder
        scrollY
        hasEmpty
        emptyCode="content"
        emptyTitle="暂无数据"
        rowKey="supplierMaterial"
        columns={columns}
        dataSource={rows}
        extraData={edited}
        onRow={(row) => ({ onPress: () => setEdited(row), style: row === edited && styles.edited })}
      />
      {edited && (
        <InquiryMaterialEditSheet
          visible
          data={edited}
          affirmCallBack={(values) => run(() => onSave({ ...edited, ...values }).then(close))}
          dismissCallBack={close}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: 14 },
  edited: { borderWidth: 4, borderColor: '#00BE77' },
});
